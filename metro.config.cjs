const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');

/** Both bundles are built from the workspace, so Metro watches the whole of it. */
module.exports = mergeConfig(getDefaultConfig(__dirname), { watchFolders: [__dirname] });
