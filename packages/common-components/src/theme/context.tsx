import { deepMerge } from '@zvrn/sumac/deepMerge';
import { type ComponentType, createContext, useContext } from 'react';
import { defaultTheme } from './lightTheme';
import type { Theme } from './resolve';

// `Provider` has its own file, because it imports the sumac kit, which most components don't need.

export interface ThemeContextValue {
  theme: Theme;
  onThemeChange: (change: object) => void;
}

export interface ProviderValue extends Partial<Omit<ThemeContextValue, 'theme'>> {
  theme?: Theme | null;
}

const defaultValue: ThemeContextValue = { theme: defaultTheme, onThemeChange: () => {} };

export const ThemeContext = createContext(defaultValue);

/** A cache of themes with all tokens, by the theme that was given. A complete theme maps to itself. */
const completed = new WeakMap<Theme, Theme>([[defaultTheme, defaultTheme]]);

function complete(theme: Theme): Theme {
  const known = completed.get(theme);
  if (known) return known;
  const merged = deepMerge<Theme>(defaultTheme, theme);
  completed.set(theme, merged);
  completed.set(merged, merged);
  return merged;
}

/** A provider names only the tokens that differ from the light theme. */
export const resolveProviderValue = (value?: ProviderValue | null) => ({
  ...(value ?? defaultValue),
  theme: complete(value?.theme ?? defaultTheme),
});

export const useTheme = () => resolveProviderValue(useContext(ThemeContext));

export const { Consumer } = ThemeContext;
export { Consumer as WithTheme };

/** Passes the current theme to a component as the prop `theme`. A caller's own `theme` wins. */
export function withTheme<Props extends { theme?: Theme }>(Component: ComponentType<Props>) {
  return function WithThemeProp(props: Omit<Props, 'theme'> & { theme?: Theme | null }) {
    const { theme } = useContext(ThemeContext);
    return <Component {...(props as unknown as Props)} theme={props.theme ?? theme} />;
  };
}
