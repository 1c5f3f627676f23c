import { type ComponentType, createContext, type ReactNode, useContext } from 'react';

export interface PageTheme {
  primaryColor?: string;
}

/** Returns a provider, and a wrapper that passes the provided or the default theme to a component. */
export function createTheme<Theme extends object>(defaultTheme: Theme) {
  const ThemeContext = createContext(defaultTheme);
  const ThemeProvider = ({ theme, children }: { theme: Theme; children?: ReactNode }) => (
    <ThemeContext value={theme}>{children}</ThemeContext>
  );
  function withTheme<P extends { theme?: Theme }>(Component: ComponentType<P>) {
    return function WithTheme(props: Omit<P, 'theme'>) {
      const theme = useContext(ThemeContext);
      return <Component {...({ ...props, theme } as unknown as P)} />;
    };
  }
  return [ThemeProvider, withTheme] as const;
}

export const [ThemeProvider, withTheme] = createTheme<PageTheme>({});
