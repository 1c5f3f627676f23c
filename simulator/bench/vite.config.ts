import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vite';

const port = Number(process.env.PORT);

/** A build of its own, because otherwise the empty page would share scripts with the app. */
export default defineConfig({
  root: fileURLToPath(new URL('.', import.meta.url)),
  resolve: { extensions: ['.web.js', '.tsx', '.ts', '.js', '.mjs'] },
  define: { __DEV__: 'false', global: 'globalThis' },
  preview: { port, strictPort: true, host: 'localhost' },
  build: { emptyOutDir: true },
});
