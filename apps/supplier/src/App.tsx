import { appTheme, appThemeNew } from '@zv/app-theme';
import { Route } from '@zv/host';
import { PortalHost as LegacyPortalHost, ThemeProvider } from '@zv/legacy-kit';
import { Layers } from '@zv/phone';
import { PortalHost, WithTheme } from '@zvrn/sumac';
import { PortalHost as LibrarySheetHost } from '@zvrn/sumac/single/newer/PortalHost';
import { Portal } from 'common-components/Portal';
import { BrokenScreen } from './BrokenScreen';
import { StoreContext } from './core/session/useStore';
import { stores } from './stores';

/**
 * The business bundle's root. Each kit draws its overlays in its own host. The older kit's host is the
 * innermost, so that its dialogs can use the other hosts too.
 */
export function App() {
  return (
    <WithTheme value={appThemeNew}>
      <ThemeProvider value={appTheme}>
        <StoreContext value={stores}>
          <Layers>
            <LibrarySheetHost>
              <PortalHost>
                <Portal>
                  <LegacyPortalHost>
                    <Route BrokenScreen={BrokenScreen} />
                  </LegacyPortalHost>
                </Portal>
              </PortalHost>
            </LibrarySheetHost>
          </Layers>
        </StoreContext>
      </ThemeProvider>
    </WithTheme>
  );
}
