const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');
const { settingsFile } = require('./settings/check.cjs');

const settings = settingsFile().file;

module.exports = mergeConfig(getDefaultConfig(__dirname), {
  // Both bundles are built from the workspace, so Metro watches the whole of it.
  watchFolders: [__dirname],
  resolver: {
    resolveRequest: (context, name, platform) =>
      name === '@supplier/settings'
        ? { type: 'sourceFile', filePath: settings }
        : context.resolveRequest(context, name, platform),
  },
});
