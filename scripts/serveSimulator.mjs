import { build, preview } from 'vite';
import { root } from './install.mjs';

/** Builds the simulator and serves it at the port. Returns its address and a function that stops it. */
export async function serveSimulator(port, configFile = `${root}/simulator/vite.config.ts`) {
  Object.assign(process.env, { PORT: port, VITE_CONFIG_NATIVE_IGNORE_WARNING: 'true' });
  // Each port has its own build folder, so that parallel runs don't overwrite each other's files.
  const site = { configFile, logLevel: 'error', build: { outDir: `${root}/build/simulator-${port}` } };
  await build(site);
  const server = await preview(site);
  return { origin: `http://localhost:${port}`, stop: () => server.close() };
}

if (import.meta.filename === process.argv[1]) await serveSimulator(process.env.PORT);
