import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vite';

const port = Number(process.env.PORT);

/** The empty page by itself: beside the app it would share the app's scripts. */
export default defineConfig({
  root: fileURLToPath(new URL('.', import.meta.url)),
  resolve: { extensions: ['.web.js', '.tsx', '.ts', '.js', '.mjs'] },
  define: { __DEV__: 'false', global: 'globalThis' },
  preview: { port, strictPort: true, host: 'localhost' },
  build: { emptyOutDir: true },
});
