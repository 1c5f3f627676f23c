import { PortalHost as PortalHostBase } from './foundation/portal';
import { bindRelease } from './foundation/release';
import { ThemeProvider as ThemeProviderBase, WithTheme as WithThemeBase } from './foundation/theme';
import { Icon as IconBase } from './Icon/Icon';
import { older } from './releases';

// The older release: every component bound to it once.
const bind = bindRelease(older);

export { hexToRgba } from './foundation/kitUtils';
export const Icon = bind(IconBase);
export const PortalHost = bind(PortalHostBase);
export const ThemeProvider = bind(ThemeProviderBase);
export const WithTheme = bind(WithThemeBase);
