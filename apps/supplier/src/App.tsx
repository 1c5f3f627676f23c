import { appTheme, appThemeNew } from '@zv/app-theme';
import { Route } from '@zv/host';
import { PortalHost as LegacyPortalHost, ThemeProvider } from '@zv/legacy-kit';
import { PortalHost, WithTheme } from '@zvrn/sumac';
import { PortalHost as LibrarySheetHost } from '@zvrn/sumac/single/newer/PortalHost';
import { Portal } from 'common-components/Portal';
import { BrokenScreen } from './BrokenScreen';
import { StoreContext } from './core/session/useStore';
import { stores } from './stores';

/**
 * The business bundle's root. Above the screens draw the component library's overlays, then the sheets and toasts that it
 * takes from the sumac kit's newer release, then the sumac kit's own, then the older kit's.
 */
export function App() {
  return (
    <WithTheme value={appThemeNew}>
      <ThemeProvider value={appTheme}>
        <StoreContext value={stores}>
          <LegacyPortalHost>
            <PortalHost>
              <LibrarySheetHost>
                <Portal>
                  <Route BrokenScreen={BrokenScreen} />
                </Portal>
              </LibrarySheetHost>
            </PortalHost>
          </LegacyPortalHost>
        </StoreContext>
      </ThemeProvider>
    </WithTheme>
  );
}
