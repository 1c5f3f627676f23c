import { fileURLToPath } from 'node:url';
import { defineConfig, type Plugin } from 'vite';

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url));
const toolkit = here('./src/toolkit/index.ts');
const packagesToolkit = here('./src/toolkit/forPackages.ts');

/**
 * Our own code gets the simulator's toolkit as `react-native`; outside packages get one that still
 * calls itself "web", since some of them take native paths otherwise.
 */
function reactNativeInTheBrowser(): Plugin {
  return {
    name: 'react-native-in-the-browser',
    enforce: 'pre',
    resolveId(source, importer) {
      if (source !== 'react-native') return null;
      return importer?.includes('/node_modules/') ? packagesToolkit : toolkit;
    },
  };
}

const extensions = ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.jsx', '.js', '.mjs', '.json'];

export default defineConfig(({ mode }) => ({
  root: here('.'),
  cacheDir: here('../node_modules/.vite'),
  plugins: [reactNativeInTheBrowser()],
  resolve: { extensions },
  define: { __DEV__: String(mode !== 'production'), global: 'globalThis' },
  optimizeDeps: {
    rolldownOptions: {
      plugins: [reactNativeInTheBrowser()],
      resolve: { extensions },
      moduleTypes: { '.js': 'jsx' },
    },
  },
  server: { port: Number(process.env.PORT ?? 5173), strictPort: true, host: 'localhost' },
  build: { outDir: here('../build/simulator'), emptyOutDir: true },
}));
