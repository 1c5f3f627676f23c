// Brings what a fresh clone lacks. Uses Node alone, so that it runs before anything is installed.
import { execSync, spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import { delimiter, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = dirname(dirname(fileURLToPath(import.meta.url)));

/** By the system's shell: without it Windows finds neither npm nor npx. */
const run = line => execSync(line, { cwd: root, stdio: 'inherit' });
const changed = file => (existsSync(file) ? statSync(file).mtimeMs : 0);

/** Installs the packages when there are none, or when the lock file is newer. */
export function installPackages() {
  const installed = changed(join(root, 'node_modules/.package-lock.json'));
  if (installed && installed >= changed(join(root, 'package-lock.json'))) return;
  console.log('Installing packages …');
  run('npm ci --no-audit --no-fund');
}

/** A given Chromium, or the system's. Some systems have only a stub by that name, which doesn't run. */
export function installedChromium() {
  if (process.env.CHROME_PATH) return process.env.CHROME_PATH;
  const folders = process.env.PATH.split(delimiter);
  return ['chromium', 'google-chrome']
    .flatMap(name => folders.map(folder => join(folder, name)))
    .find(file => spawnSync(file, ['--version']).status === 0);
}

/** The Chromium that the browser tests use: a given one, an installed one, or one that it installs. */
export function findChromium() {
  const installed = installedChromium();
  if (installed) return installed;
  const { chromium } = createRequire(import.meta.url)('@playwright/test');
  const asRoot = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  const isFirst = asRoot && !existsSync(chromium.executablePath());
  if (isFirst) {
    console.log('Installing Chromium …');
    // Ubuntu has no such package.
    run('apt-get update -qq; apt-get install -y -qq --no-install-recommends chromium fonts-noto-cjk || true');
    const packaged = installedChromium();
    if (packaged) return packaged;
  }
  // The browser tool keeps its own.
  run(`npx playwright install ${isFirst ? '--with-deps ' : ''}chromium`);
  return undefined;
}
