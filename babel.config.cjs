module.exports = {
  presets: ['module:@react-native/babel-preset'],
  // Metro serves `import()` itself; under Jest it becomes a require.
  env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
};
