export * from './ThemeProvider';
export * from './theme';
export * from './themedStyles';
