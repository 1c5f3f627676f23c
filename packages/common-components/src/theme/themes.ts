import { darkTheme } from './darkTheme';
import { driverTheme } from './driverTheme';
import { defaultTheme } from './lightTheme';

/** The themes for a provider, by name. */
export const themes = { default: defaultTheme, dark: darkTheme, driver: driverTheme };
