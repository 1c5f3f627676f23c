import { type ComponentType, createContext, useContext } from 'react';
import type { Theme } from './oldTheme';
import type { PortalOperations, PortalRegistry } from './portalRegistry';
import type { Tokens } from './tokens';

/**
 * The kit is published in two releases from one source. This record holds their differences. Each release
 * has its own contexts, so that a provider or host of one doesn't affect the other.
 */
export interface Release {
  name: 'older' | 'newer';
  ThemeNew: Tokens;
  ThemeContext: React.Context<typeof Theme>;
  ThemeContextNew: React.Context<Tokens>;
  portalContext: React.Context<PortalOperations>;
  portals: PortalRegistry;
  rules: ReleaseRules;
}

export interface ReleaseRules {
  /** A switch keeps its own state and reports after the animation. */
  switchOwnsState: boolean;
  stepper: { min: 0 | 1; commit: 'debounce' | 'events' };
  picker: { columnsForm: boolean; itemsAtMount: boolean };
  searchReturnKey: 'search' | undefined;
  popupAvoidsKeyboard: boolean;
  /** A tap beside a dialog of `Dialog.show` closes it. */
  dialogMaskCloses: boolean;
  navBar: { iconsByDefault: boolean; ownColourWins: boolean };
  /** A tab in a bar that doesn't scroll draws its badge. */
  tabs: { badgeInTab: boolean };
  cellGroup: { flatten: boolean; dividerHeight: 'hairline' | number };
  cell: { border: boolean /** The line at the foot is the row's own border. */; lineInBand: boolean };
  swipeReports: 'start' | 'end';
  /** Whether a list's place is also read while it scrolls, and how far a drag into the content scrolls it. */
  pull: { followsScroll: boolean; handScroll: 'fling' | 'finger' };
  imageOverlaysPlaceholder: boolean;
  badgeDigitCircle: boolean;
  segmentRadiusAfterStyle: boolean;
}

const ReleaseContext = createContext<Release | null>(null);

/** The release that the component being drawn belongs to. */
export function useRelease(): Release {
  const release = useContext(ReleaseContext);
  if (!release) throw new Error('Take kit components from the package, which says their release');
  return release;
}

/**
 * Binds a component to its release, once, at module level. It then needs no provider above it, and its
 * children keep their own release.
 */
export function bindRelease(release: Release) {
  // biome-ignore lint/suspicious/noExplicitAny: any component, and it keeps its own type
  return function bind<C extends ComponentType<any>>(Component: C): C {
    const Inner = Component as ComponentType<object>;
    function Bound(props: object) {
      const above = useContext(ReleaseContext);
      const element = <Inner {...props} />;
      return above === release ? element : <ReleaseContext value={release}>{element}</ReleaseContext>;
    }
    Bound.displayName = Component.displayName ?? Component.name;
    // Copies static members, such as marks and sub-components.
    return Object.assign(Bound, Component) as unknown as C;
  };
}

/** Binds a table of components. */
// biome-ignore lint/suspicious/noExplicitAny: any components, and each keeps its own type
export function bindAll<Components extends Record<string, ComponentType<any>>>(
  release: Release,
  components: Components,
): Components {
  const bound = Object.entries(components).map(([name, Component]) => [
    name,
    bindRelease(release)(Component),
  ]);
  return Object.fromEntries(bound) as Components;
}
