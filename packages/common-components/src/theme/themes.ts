import { darkTheme } from './darkTheme';
import { driverTheme } from './driverTheme';
import { defaultTheme } from './lightTheme';

/** What a provider can be given, by name. */
export const themes = { default: defaultTheme, dark: darkTheme, driver: driverTheme };
