import { breakage } from '@zv/boundary';
import { Router, shownRoute, textInputDefaults, ZVAppRegistry } from '@zv/host';
import { App } from './App';
import { deviceInfo } from './core/device/deviceInfo';
import { crashReporter } from './core/usage/crashReporter';
import { reporter } from './core/usage/reporter';
import { routes } from './routes';
import './core/usage/tracking';
import { globalStyleVariables } from './ui/theme/colors';
import { VariableSheet } from './ui/theme/styleSheet';

// The order matters: requests need the device's facts, and the first screen needs its styles.
deviceInfo.init();
VariableSheet.build(globalStyleVariables);
textInputDefaults.placeholderTextColor = '#9B9B9B';
// A layer that breaks has no name of its own: it is told by the screen below it.
breakage.report = (screen = shownRoute() ?? 'none') => crashReporter.addBrokenScreen(screen);
ZVAppRegistry.registerComponent('supplier', 'SupplierNew', () => Router({ routes })(App));
reporter.init();
