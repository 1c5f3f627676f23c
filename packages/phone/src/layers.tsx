import { Boundary } from '@zv/boundary';
import {
  createContext,
  type ReactNode,
  useContext,
  useLayoutEffect,
  useMemo,
  useState,
  useSyncExternalStore,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { hideMistakenTouches } from './touches';

/** Counts the layers that have opened in the whole app, so that the newest of all kits lies on top. */
let opened = 0;

/** The layers over one page, whichever kit draws them. */
class Pile {
  /** The heights of the layers that hide everything below them from screen readers. */
  private readonly covers = new Set<{ height: number }>();
  private readonly listeners = new Set<() => void>();

  /**
   * The `zIndex` of a new layer, above all others of its level. No layer stays open while 1000 others open,
   * and Android would round much larger numbers.
   */
  place(level: number): number {
    opened += 1;
    return level * 1000 + opened;
  }

  isCovered(height: number): boolean {
    return [...this.covers].some(cover => cover.height > height);
  }

  /** Hides everything below this height from screen readers, until the returned function is called. */
  cover(height: number): () => void {
    const cover = { height };
    this.covers.add(cover);
    this.tell();
    return () => {
      this.covers.delete(cover);
      this.tell();
    };
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  private tell() {
    for (const listener of this.listeners) listener();
  }
}

const useIsCovered = (pile: Pile, height: number) =>
  useSyncExternalStore(pile.subscribe, () => pile.isCovered(height));

/** The pile of the `Layers` around. It is null inside a page or a layer: layers in there form a new pile. */
const PileContext = createContext<Pile | null>(null);

interface Place {
  /** Hides everything below from screen readers, until the returned function is called. */
  cover: () => () => void;
  isHidden: () => boolean;
  isLayer?: boolean;
}
const PlaceContext = createContext<Place>({ cover: () => () => {}, isHidden: () => false });

/**
 * The root view around a page and the dialogs, sheets and messages over it. It ignores mistaken touches: see
 * `touches`. Directly inside another `Layers` it adds nothing.
 */
export function Layers({ children }: { children?: ReactNode }) {
  const around = useContext(PileContext);
  const [pile] = useState(() => new Pile());
  if (around) return children;
  return (
    <PileContext value={pile}>
      <View collapsable={false} style={wholePage} {...hideMistakenTouches}>
        {children}
      </View>
    </PileContext>
  );
}

/** The page below all layers. Its children don't render again when a layer opens or closes. */
export function Page({ children }: { children?: ReactNode }) {
  const pile = useContext(PileContext)!;
  const isHidden = useIsCovered(pile, 0);
  const { cover } = useContext(PlaceContext);
  const place = useMemo(() => ({ cover, isHidden: () => pile.isCovered(0) }), [cover, pile]);
  return (
    <PileContext value={null}>
      <PlaceContext value={place}>
        {/* Otherwise the phone leaves this view out, and rebuilds the page when `aria-hidden` changes. */}
        <View collapsable={false} style={wholePage} aria-hidden={isHidden}>
          {children}
        </View>
      </PlaceContext>
    </PileContext>
  );
}

interface LayerProps {
  /** Dialogs and sheets share one level. A layer of a higher level lies above them, even if it is older. */
  level?: number;
  /** Called when the children have thrown an error while rendering. The layer is empty then. */
  onBroken?: () => void;
  children?: ReactNode;
}

/** Draws its children above the page and above the older layers of its level. */
export function Layer({ level = 999, onBroken, children }: LayerProps) {
  const around = useContext(PileContext);
  const [pile] = useState(() => around ?? new Pile());
  const height = useMemo(() => pile.place(level), [pile, level]);
  const place = useMemo(
    () => ({ cover: () => pile.cover(height), isHidden: () => pile.isCovered(height), isLayer: true }),
    [pile, height],
  );
  const isHidden = useIsCovered(pile, height);
  const covers = useIsCovered(pile, 0);
  return (
    <PileContext value={null}>
      <PlaceContext value={place}>
        <Boundary onBroken={onBroken}>
          <View
            style={[StyleSheet.absoluteFill, { zIndex: height }]}
            pointerEvents="box-none"
            aria-hidden={isHidden}
            // Outside `Layers` nothing else hides the page. Inside, this would also hide the messages above.
            accessibilityViewIsModal={!around && covers}
          >
            {children}
          </View>
        </Boundary>
      </PlaceContext>
    </PileContext>
  );
}

/** Whether the component is drawn in a layer, and not on a `Page` inside that layer. */
export const useIsInLayer = () => useContext(PlaceContext).isLayer === true;

/**
 * Hides everything below the surrounding layer or page from screen readers. Returns a function that tells
 * whether that layer or page is hidden itself.
 */
export function useCovering() {
  const { cover, isHidden } = useContext(PlaceContext);
  useLayoutEffect(cover, [cover]);
  return isHidden;
}

const wholePage = { flex: 1 } as const;
