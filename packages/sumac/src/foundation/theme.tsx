import { type ReactNode, useMemo } from 'react';
import { Dimensions } from 'react-native';
import { type OldTokens, Theme } from './oldTheme';
import { useRelease } from './release';
import type { Tokens } from './tokens';

const { width, height } = Dimensions.get('window');

/** The window's size when the kit was loaded; what must follow the window uses `useWindowDimensions`. */
export const dimen = { width, height };

interface ProviderProps<T> {
  /** Overrides of the kit's defaults. Those of an outer provider are not kept. */
  value?: Partial<T> & Record<string, unknown>;
  children?: ReactNode;
}

const none = {};

/** Provides the older `$` record. */
export function ThemeProvider({ value = none, children }: ProviderProps<OldTokens>) {
  const { ThemeContext } = useRelease();
  const tokens = useMemo(() => ({ ...Theme, ...value }), [value]);
  return <ThemeContext value={tokens}>{children}</ThemeContext>;
}

/** Provides the kit's tokens with the app's overrides. */
export function WithTheme({ value = none, children }: ProviderProps<Tokens>) {
  const { ThemeContextNew, ThemeNew } = useRelease();
  const tokens = useMemo(() => ({ ...ThemeNew, ...value }), [ThemeNew, value]);
  return <ThemeContextNew value={tokens}>{children}</ThemeContextNew>;
}
