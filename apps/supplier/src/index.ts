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

// Before the first screen opens, since its requests send the device's facts.
deviceInfo.init();
VariableSheet.build(globalStyleVariables);
textInputDefaults.placeholderTextColor = '#9B9B9B';
// An overlay that crashes has no route name, so the report names the screen below it.
breakage.report = (screen = shownRoute() ?? 'none') => crashReporter.addBrokenScreen(screen);
ZVAppRegistry.registerComponent('supplier', 'SupplierNew', () => Router({ routes })(App));
reporter.init();
