import { spawn, spawnSync } from 'node:child_process';
import { setTimeout as wait } from 'node:timers/promises';
import { root } from './install.mjs';

/** Builds a site of the simulator and serves it at the port. Gives its address and the way to stop it. */
export async function serveSimulator(port, config = 'simulator/vite.config.ts') {
  const origin = `http://localhost:${port}`;
  const answers = () => fetch(origin).then(Boolean, () => false);
  if (await answers()) throw new Error(`Port ${port} is in use; PORT chooses another`);
  const env = { ...process.env, PORT: String(port), VITE_CONFIG_NATIVE_IGNORE_WARNING: 'true' };
  // Each port has its own build, so that runs side by side don't pull it from under each other.
  const site = ['--config', config, '--outDir', `${root}/build/simulator-${port}`];
  const build = spawnSync('npx', ['vite', 'build', ...site, '--logLevel', 'error'], {
    cwd: root,
    env,
    stdio: 'inherit',
  });
  if (build.status !== 0) throw new Error('The build failed');
  const server = spawn('npx', ['vite', 'preview', ...site], { cwd: root, env, detached: true });
  for (let tries = 0; tries < 100; tries += 1) {
    if (await answers()) return { origin, stop: () => process.kill(-server.pid) };
    await wait(100);
  }
  throw new Error('The simulator did not start');
}
