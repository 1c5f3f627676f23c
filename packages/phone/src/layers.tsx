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
import { keepsMistakes } from './touches';

/** Counted for all hosts: those that stand alone lie beside each other too. */
let opened = 0;

/** The layers over one page, whichever kit draws them. */
class Pile {
  /** How high the layers lie that hide from readers what is below them. */
  private readonly covers = new Set<{ height: number }>();
  private readonly listeners = new Set<() => void>();

  /**
   * On top of all that stand on its level. Levels lie further apart than layers ever stand open; larger
   * numbers Android rounds.
   */
  place(level: number): number {
    opened += 1;
    return level * 1000 + opened;
  }

  isCovered(height: number): boolean {
    return [...this.covers].some(cover => cover.height > height);
  }

  /** Gives the way out. */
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

/** Set between the layers and their page. Within either, a host of layers stands alone. */
const PileContext = createContext<Pile | null>(null);

interface Place {
  /** Hides from readers what lies below. Gives the way out. */
  cover: () => () => void;
  isHidden: () => boolean;
  isLayer?: boolean;
}
const PlaceContext = createContext<Place>({ cover: () => () => {}, isHidden: () => false });

/**
 * One view around a page and the hosts of its layers, which keeps from them what was not meant for them.
 * Inside another it adds nothing.
 */
export function Layers({ children }: { children?: ReactNode }) {
  const around = useContext(PileContext);
  const [pile] = useState(() => new Pile());
  if (around) return children;
  return (
    <PileContext value={pile}>
      <View collapsable={false} style={wholePage} {...keepsMistakes}>
        {children}
      </View>
    </PileContext>
  );
}

/** What lies below all layers of the `Layers` around it. It is not drawn again when one comes or goes. */
export function Page({ children }: { children?: ReactNode }) {
  const pile = useContext(PileContext)!;
  const isHidden = useIsCovered(pile, 0);
  const { cover } = useContext(PlaceContext);
  const place = useMemo(() => ({ cover, isHidden: () => pile.isCovered(0) }), [cover, pile]);
  return (
    <PileContext value={null}>
      <PlaceContext value={place}>
        {/* Phones leave out a view that changes nothing: all that it holds would move each time it has something to hide. */}
        <View collapsable={false} style={wholePage} aria-hidden={isHidden}>
          {children}
        </View>
      </PlaceContext>
    </PileContext>
  );
}

interface LayerProps {
  /** Dialogs and sheets have the same; what has a higher one lies above them, whichever came first. */
  level?: number;
  /** The children broke while they were drawn: nothing of them is left on screen. */
  onBroken?: () => void;
  children?: ReactNode;
}

/** A place above the page and above what has opened before. */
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
            // All that a lone host can do. Among others the layer would hide the messages above it as well.
            accessibilityViewIsModal={!around && covers}
          >
            {children}
          </View>
        </Boundary>
      </PlaceContext>
    </PileContext>
  );
}

/** Whether what asks stands in a layer, and on no page of its own there. */
export const useIsInLayer = () => useContext(PlaceContext).isLayer === true;

/**
 * Hides from readers what lies below the layer around it. Gives whether the place itself is hidden by then.
 */
export function useCovering() {
  const { cover, isHidden } = useContext(PlaceContext);
  useLayoutEffect(cover, [cover]);
  return isHidden;
}

const wholePage = { flex: 1 } as const;
