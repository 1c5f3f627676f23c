import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { type Tokens, theme } from './theme';

export const ThemeContext = createContext<Tokens>(theme);

interface ThemeProviderProps {
  /** The app's tokens, laid over the kit's defaults name by name. */
  value?: Partial<Tokens> & Record<string, unknown>;
  children?: ReactNode;
}

export function ThemeProvider({ value, children }: ThemeProviderProps) {
  const tokens = useMemo(() => ({ ...theme, ...value }), [value]);
  return <ThemeContext value={tokens}>{children}</ThemeContext>;
}

/** The tokens of the nearest provider, or the defaults. */
export const useTokens = (): Tokens => useContext(ThemeContext);
