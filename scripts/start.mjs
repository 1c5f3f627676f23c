// npm start: the simulated phone, with the platform's servers in the same process.
import { spawn } from 'node:child_process';
import { installPackages, root } from './install.mjs';

installPackages();
const args = ['--config', 'simulator/vite.config.ts', ...process.argv.slice(2)];
const vite = spawn(process.execPath, ['node_modules/vite/bin/vite.js', ...args], {
  cwd: root,
  stdio: 'inherit',
  // Hides Vite's hint to load its config file without bundling, which Node 20 can't do.
  env: { ...process.env, VITE_CONFIG_NATIVE_IGNORE_WARNING: 'true' },
});
vite.on('exit', code => process.exit(code ?? 0));
