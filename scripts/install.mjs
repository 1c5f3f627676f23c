// Brings what a fresh clone lacks. Uses Node alone, so that it runs before anything is installed.
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = dirname(dirname(fileURLToPath(import.meta.url)));

const run = (command, args) => execFileSync(command, args, { cwd: root, stdio: 'inherit' });
const changed = file => (existsSync(file) ? statSync(file).mtimeMs : 0);

/** Installs the packages when there are none, or when the lock file is newer. */
export function installPackages() {
  const installed = changed(join(root, 'node_modules/.package-lock.json'));
  if (installed && installed >= changed(join(root, 'package-lock.json'))) return;
  console.log('Installing packages …');
  run('npm', ['ci', '--no-audit', '--no-fund']);
}

const onPath = name => {
  const found = spawnSync('which', [name], { encoding: 'utf8' });
  return found.status === 0 ? found.stdout.trim() : undefined;
};

/** The Chromium that the browser tests use: a given one, an installed one, or one that it installs. */
export function findChromium() {
  if (process.env.CHROME_PATH) return process.env.CHROME_PATH;
  const installed = () => onPath('chromium') ?? onPath('google-chrome');
  if (installed()) return installed();
  if (process.getuid?.() === 0 && onPath('apt-get')) {
    console.log('Installing Chromium …');
    run('apt-get', ['update', '-qq']);
    run('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'chromium', 'fonts-noto-cjk']);
    return installed();
  }
  // The browser tool keeps its own.
  run('npx', ['playwright', 'install', 'chromium']);
  return undefined;
}
