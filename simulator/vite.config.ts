import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig, type Plugin } from 'vite';
import { settingsFile } from '../settings/check.cjs';
import { platformServers } from './servers/plugin';

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url));
const toolkit = here('./src/toolkit/index.ts');
const packagesToolkit = here('./src/toolkit/forPackages.ts');
const port = Number(process.env.PORT ?? 5173);

/** Replacements for packages with a native view. */
const standIns: Record<string, string> = { 'react-native-webview': here('./src/toolkit/WebView.tsx') };

const nativeHalf = here('./src/toolkit/nativeHalf.ts');

/**
 * Our own code gets the simulator's toolkit as `react-native`; outside packages get one that still
 * calls itself "web", since some of them take native paths otherwise.
 */
function reactNativeInTheBrowser(): Plugin {
  return {
    name: 'react-native-in-the-browser',
    enforce: 'pre',
    resolveId(source, importer) {
      if (source in standIns) return standIns[source];
      // `react-native-svg` requires its native parts, which would load the whole toolkit with the first page.
      if (/^\.\.\/fabric\/Native\w+$/.test(source)) return nativeHalf;
      if (source !== 'react-native') return null;
      return importer?.includes('/node_modules/') ? packagesToolkit : toolkit;
    },
  };
}

/**
 * In a browser, React delays suspended content, such as a screen that is opened for the first time, by 300
 * ms. On a phone it doesn't.
 */
function nothingHeldBack(): Plugin {
  const rest = /globalMostRecentFallbackTime \+\s+(300|FALLBACK_THROTTLE_MS) -\s+now\S*\(\)/;
  return {
    name: 'nothing-held-back',
    transform: (code, id) => (id.includes('react-dom-client') ? code.replace(rest, '0') : null),
  };
}

/** The app's settings; the sample addresses lead to the server that the page came from. */
function settings(): Plugin {
  const name = '@supplier/settings';
  const text = JSON.stringify(JSON.stringify(settingsFile().settings));
  return {
    name: 'settings',
    resolveId: source => (source === name ? `\0${name}` : null),
    load(id) {
      if (id !== `\0${name}`) return null;
      return `export default JSON.parse(${text}.replaceAll('http://localhost:5173', location.origin));`;
    },
  };
}

/**
 * Lets the browser compile each script while it loads, and not later function by function. A phone gets
 * compiled code.
 */
function compiledWhileLoading(): Plugin {
  return {
    name: 'compiled-while-loading',
    apply: 'build',
    generateBundle: {
      order: 'post',
      handler(_, files) {
        for (const file of Object.values(files)) {
          if (file.type === 'chunk') file.code = `//# allFunctionsCalledOnLoad\n${file.code}`;
        }
      },
    },
  };
}

/**
 * Lists, fields and dialogs of the toolkit, which the first page doesn't need. The built page fails at its
 * start if its code imports one.
 */
const notAtFirst = [
  /react-native-web\/dist\/exports\/(ActivityIndicator|FlatList|Modal|RefreshControl|ScrollView|SectionList)\//,
  /react-native-web\/dist\/exports\/(Switch|TextInput|TouchableOpacity|VirtualizedList)\//,
  /react-native-web\/dist\/vendor\/react-native\/(Batch|deepDiffer|FillRate|FlatList|SectionList|Viewab|Virtual)/,
  /toolkit\/(alert|keyboardAvoidingView|layer|linking|lists|modal|refreshControl|switch)\./,
  /toolkit\/(textInput|toastAndroid|touchableOpacity|scroll\/ScrollView|scroll\/useKeyboardInset)\./,
];

const extensions = ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.jsx', '.js', '.mjs', '.json'];

export default defineConfig(({ mode }) => ({
  root: here('.'),
  // Simulators on different ports can run side by side.
  cacheDir: here(`../node_modules/.vite/${port}`),
  plugins: [
    react(),
    reactNativeInTheBrowser(),
    nothingHeldBack(),
    settings(),
    platformServers(),
    compiledWhileLoading(),
  ],
  resolve: { extensions },
  define: { __DEV__: String(mode !== 'production'), global: 'globalThis' },
  optimizeDeps: {
    include: ['react-native-web', 'react-native-web/dist/modules/useResponderEvents/ResponderSystem.js'],
    rolldownOptions: {
      plugins: [reactNativeInTheBrowser(), nothingHeldBack()],
      resolve: { extensions },
      moduleTypes: { '.js': 'jsx' },
    },
  },
  server: {
    port,
    strictPort: true,
    host: 'localhost',
    // `settings` is left out, because it may hold real values and `--host` serves the whole network.
    fs: { allow: ['simulator', 'apps', 'packages', 'node_modules'].map(folder => here(`../${folder}`)) },
  },
  preview: { port, strictPort: true, host: 'localhost' },
  build: {
    outDir: here('../build/simulator'),
    emptyOutDir: true,
    modulePreload: { polyfill: false },
    // One script for the first screen, because fifty small ones make the start a quarter slower.
    rolldownOptions: {
      output: {
        codeSplitting: {
          groups: [
            {
              name: 'later',
              includeDependenciesRecursively: false,
              priority: 1,
              test: (id: string) => notAtFirst.some(part => part.test(id)),
            },
            { name: 'start', tags: ['$initial'] },
          ],
        },
      },
    },
  },
}));
