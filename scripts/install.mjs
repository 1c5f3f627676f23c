// Installs what a fresh clone lacks. It uses only Node, because it runs before any package is installed.
import { execSync, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { delimiter, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { areInstalled } from './lockFiles.cjs';

export const root = dirname(dirname(fileURLToPath(import.meta.url)));

/** Uses the system's shell, because Windows doesn't find npm and npx without it. */
const run = line => execSync(line, { cwd: root, stdio: 'inherit' });

/** The packages in a lock file. Undefined if the file is missing or incomplete. */
function packagesOf(file) {
  try {
    return JSON.parse(readFileSync(join(root, file), 'utf8')).packages;
  } catch {
    return undefined;
  }
}

/** Installs the packages if some of those in the lock file are missing. */
export function installPackages() {
  const wanted = packagesOf('package-lock.json');
  const installed = packagesOf('node_modules/.package-lock.json');
  if (wanted && installed && areInstalled(wanted, installed)) return;
  console.log('Installing packages …');
  // `ci` deletes all packages first, so it is only for a first or an interrupted installation. `install`
  // keeps them if it fails, for example without a network.
  run(`npm ${installed ? 'install --no-save' : 'ci'} --no-audit --no-fund`);
}

/**
 * The Chromium in `CHROME_PATH`, or the system's. Some systems have only a placeholder with that name, which
 * doesn't run.
 */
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
    // Playwright keeps its own Chromium.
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
