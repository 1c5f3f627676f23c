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
 * The business bundle's root. Each kit draws its overlays in a host of its own, and what opens last lies on top. The older
 * kit's host stands innermost: the screens are its page, and its dialogs find the other hosts.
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
