import { Button as ButtonBase } from './Button/Button';
import { makeDialog } from './Dialog/Dialog';
import { DialogView as DialogViewBase } from './Dialog/DialogView';
import { PortalHost as PortalHostBase } from './foundation/portal';
import { bindRelease } from './foundation/release';
import { ThemeProvider as ThemeProviderBase, WithTheme as WithThemeBase } from './foundation/theme';
import { Icon as IconBase } from './Icon/Icon';
import { Image as ImageBase } from './Image/Image';
import { Loading as LoadingBase } from './Loading/Loading';
import { Popup as PopupBase } from './Popup/Popup';
import { newer } from './releases';
import { makeToast } from './Toast/Toast';

// The newer release: every component bound to it once.
const bind = bindRelease(newer);

export { hexToRgba } from './foundation/kitUtils';
export const Button = bind(ButtonBase);
export const Dialog = makeDialog(newer);
export const DialogView = bind(DialogViewBase);
export const Icon = bind(IconBase);
export const Image = bind(ImageBase);
export const Loading = bind(LoadingBase);
export const Popup = bind(PopupBase);
export const PortalHost = bind(PortalHostBase);
export const ThemeProvider = bind(ThemeProviderBase);
export const Toast = makeToast(newer);
export const WithTheme = bind(WithThemeBase);
