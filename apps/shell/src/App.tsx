import { appTheme, appThemeNew } from '@zv/app-theme';
import { Route } from '@zv/host';
import { ThemeProvider } from '@zv/legacy-kit';
import { PortalHost, WithTheme } from '@zvrn/sumac';

/** The shell's root: both kits' themes and the sumac kit's overlays around the current screen. */
export function App() {
  return (
    <WithTheme value={appThemeNew}>
      <ThemeProvider value={appTheme}>
        <PortalHost>
          <Route />
        </PortalHost>
      </ThemeProvider>
    </WithTheme>
  );
}
