/*
 * Builds the two release records, each joining a token set and a table of behaviour rules with
 * contexts and a portal registry of its own. Both are created once, when the module loads. Binding
 * a component to one makes `useRelease` return that record beneath it, and the theme providers,
 * style hooks and portal hosts take their contexts from there.
 */
import { createContext } from 'react';
import { Theme } from './foundation/oldTheme';
import { type PortalOperations, PortalRegistry } from './foundation/portalRegistry';
import type { Release, ReleaseRules } from './foundation/release';
import { newerTokens, olderTokens, type Tokens } from './foundation/tokens';

/**
 * Each call creates new contexts, so a record must be made once and shared: a second one with the
 * same name would not see the first one's providers or hosts. The contexts start with full token
 * records, so styles also resolve without a theme provider.
 */
function makeRelease(name: Release['name'], ThemeNew: Tokens, rules: ReleaseRules): Release {
  return {
    name,
    ThemeNew,
    rules,
    ThemeContext: createContext(Theme),
    ThemeContextNew: createContext(ThemeNew),
    portalContext: createContext<PortalOperations>({}),
    portals: new PortalRegistry(),
  };
}

/** The release that the app's roots mount and its screens use. */
export const older = makeRelease('older', olderTokens, {
  switchOwnsState: false,
  stepper: { min: 1, commit: 'events' },
  picker: { columnsForm: false, itemsAtMount: false },
  searchReturnKey: undefined,
  popupAvoidsKeyboard: false,
  dialogMaskCloses: false,
  navBar: { iconsByDefault: true, ownColourWins: true },
  tabs: { badgeInTab: false },
  cellGroup: { flatten: false, dividerHeight: 'hairline' },
  cell: { border: true, lineInBand: true },
  swipeReports: 'start',
  pull: { followsScroll: false, handScroll: 'fling' },
  imageOverlaysPlaceholder: false,
  badgeDigitCircle: false,
  segmentRadiusAfterStyle: false,
});

/** The release that the component library uses. */
export const newer = makeRelease('newer', newerTokens, {
  switchOwnsState: true,
  stepper: { min: 0, commit: 'debounce' },
  picker: { columnsForm: true, itemsAtMount: true },
  searchReturnKey: 'search',
  popupAvoidsKeyboard: true,
  dialogMaskCloses: true,
  navBar: { iconsByDefault: false, ownColourWins: false },
  tabs: { badgeInTab: true },
  cellGroup: { flatten: true, dividerHeight: 0.5 },
  cell: { border: false, lineInBand: false },
  swipeReports: 'end',
  pull: { followsScroll: true, handScroll: 'finger' },
  imageOverlaysPlaceholder: true,
  badgeDigitCircle: true,
  segmentRadiusAfterStyle: true,
});
