// npm start: the simulated phone, with the platform's servers in the same process.
import { spawn } from 'node:child_process';
import { installPackages, root } from './install.mjs';

installPackages();
const args = ['--config', 'simulator/vite.config.ts', ...process.argv.slice(2)];
const vite = spawn(process.execPath, ['node_modules/vite/bin/vite.js', ...args], {
  cwd: root,
  stdio: 'inherit',
  // The settings file is bundled before it runs, as Node 20 needs; the hint about running it as it is doesn't help.
  env: { ...process.env, VITE_CONFIG_NATIVE_IGNORE_WARNING: 'true' },
});
vite.on('exit', code => process.exit(code ?? 0));
