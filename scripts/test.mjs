// npm test: everything that a change must pass.
import { spawnSync } from 'node:child_process';
import { findChromium, installPackages, root } from './install.mjs';

installPackages();

for (const step of ['types', 'lint', 'unit', 'bundle', 'e2e']) {
  const started = Date.now();
  console.log(`\n── npm run ${step}`);
  // Chromium is needed only here, so the other checks run even if it can't be installed.
  if (step === 'e2e') findChromium();
  const { status } = spawnSync(`npm run --silent ${step}`, { cwd: root, stdio: 'inherit', shell: true });
  if (status !== 0) {
    console.error(`\n${step} failed`);
    process.exit(status ?? 1);
  }
  console.log(`── ${step}: ${Math.round((Date.now() - started) / 1000)} s`);
}
