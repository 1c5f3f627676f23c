export { ThemeProvider } from './theme/ThemeProvider';
export { theme } from './theme/theme';
