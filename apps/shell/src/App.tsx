import { appTheme, appThemeNew } from '@zv/app-theme';
import { Route } from '@zv/host';
import { ThemeProvider } from '@zv/legacy-kit';
import { Layers, Page } from '@zv/phone';
import { PortalHost } from '@zvrn/sumac/single/PortalHost';
import { WithTheme } from '@zvrn/sumac/single/WithTheme';

/** The shell's root: both kits' themes and the sumac kit's overlays around the current screen. */
export function App() {
  return (
    <WithTheme value={appThemeNew}>
      <ThemeProvider value={appTheme}>
        <Layers>
          <PortalHost>
            <Page>
              <Route />
            </Page>
          </PortalHost>
        </Layers>
      </ThemeProvider>
    </WithTheme>
  );
}
