// What our own code gets as `react-native` in the browser.
export * from 'react-native-web';
