import { Router } from '@zv/host';
import { AppRegistry } from 'react-native';
import { App } from './App';
import { routes } from './routes';

AppRegistry.registerComponent('main', () => Router({ routes })(App));
