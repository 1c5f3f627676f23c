// Brings what a fresh clone lacks. Uses Node alone, so that it runs before anything is installed.
import { execSync, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { delimiter, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { areInstalled } from './lockFiles.cjs';

export const root = dirname(dirname(fileURLToPath(import.meta.url)));

/** By the system's shell: without it Windows finds neither npm nor npx. */
const run = line => execSync(line, { cwd: root, stdio: 'inherit' });

/** What a lock file lists, unless it is missing or broke off while it was written. */
function packagesOf(file) {
  try {
    return JSON.parse(readFileSync(join(root, file), 'utf8')).packages;
  } catch {
    return undefined;
  }
}

/** Installs the packages when some of the lock file's are missing. */
export function installPackages() {
  const wanted = packagesOf('package-lock.json');
  const installed = packagesOf('node_modules/.package-lock.json');
  if (wanted && installed && areInstalled(wanted, installed)) return;
  console.log('Installing packages …');
  // `install` puts back what was there when it fails, as without a network. `ci` begins by deleting it: that is for
  // a first time, and for one that broke off.
  run(`npm ${installed ? 'install --no-save' : 'ci'} --no-audit --no-fund`);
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
  try {
    // The browser tool keeps its own.
    run(`npx playwright install ${isFirst ? '--with-deps ' : ''}chromium`);
  } catch {
    console.error(`
There is no Chromium here, and none could be installed. Either of these helps:
  CHROME_PATH=<file> names an installed Chromium or Chrome
  npx playwright install chromium, where there is a network`);
    process.exit(1);
  }
  return undefined;
}
