import { build, preview } from 'vite';
import { root } from './install.mjs';

/** Builds a site of the simulator and serves it at the port. Gives its address and the way to stop it. */
export async function serveSimulator(port, configFile = `${root}/simulator/vite.config.ts`) {
  Object.assign(process.env, { PORT: port, VITE_CONFIG_NATIVE_IGNORE_WARNING: 'true' });
  // Each port has its own build, so that runs side by side don't pull it from under each other.
  const site = { configFile, logLevel: 'error', build: { outDir: `${root}/build/simulator-${port}` } };
  await build(site);
  const server = await preview(site);
  return { origin: `http://localhost:${port}`, stop: () => server.close() };
}

if (import.meta.filename === process.argv[1]) await serveSimulator(process.env.PORT);
