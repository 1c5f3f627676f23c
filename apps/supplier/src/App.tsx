import { appTheme, appThemeNew } from '@zv/app-theme';
import { Route } from '@zv/host';
import { PortalHost as LegacyPortalHost, ThemeProvider } from '@zv/legacy-kit';
import { PortalHost, WithTheme } from '@zvrn/sumac';
import { BrokenScreen } from './BrokenScreen';
import { StoreContext } from './core/session/useStore';
import { stores } from './stores';

/** The business bundle's root. The older kit's overlays draw above the sumac kit's, and both above the screens. */
export function App() {
  return (
    <WithTheme value={appThemeNew}>
      <ThemeProvider value={appTheme}>
        <StoreContext value={stores}>
          <LegacyPortalHost>
            <PortalHost>
              <Route BrokenScreen={BrokenScreen} />
            </PortalHost>
          </LegacyPortalHost>
        </StoreContext>
      </ThemeProvider>
    </WithTheme>
  );
}
