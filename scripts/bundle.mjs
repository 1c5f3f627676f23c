// npm run bundle: both bundles for Android and iOS, as JavaScript and as Hermes byte code, under build/.
import { execFile } from 'node:child_process';
import { mkdirSync, rmSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { promisify } from 'node:util';
import { settingsFile } from '../settings/check.cjs';
import { componentsOf } from './bareHost.mjs';
import { root } from './install.mjs';

const require = createRequire(import.meta.url);
const run = promisify(execFile);

/** Each bundle, and the component that a host shows of it. */
const bundles = [
  { name: 'SupplierMain', entry: 'apps/shell/src/index.ts', component: 'main' },
  { name: 'supplier', entry: 'apps/supplier/src/index.ts', component: 'SupplierNew' },
];
const folders = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' };
/**
 * On Linux with another processor, `bundle` stops after the script and returns a sentence in place
 * of the byte code's size.
 */
const lacksCompiler = process.platform === 'linux' && process.arch !== 'x64';
const hermesc = join(
  dirname(require.resolve('hermes-compiler/package.json')),
  'hermesc',
  folders[process.platform],
  'hermesc',
);

const kilobytes = file => `${Math.round(statSync(file).size / 1024)} kB`;

/**
 * Writes `name`.bundle, its byte code, source maps and assets to build/`platform`/, and returns their sizes.
 */
export async function bundle(name, entry, platform, folder = `build/${platform}`) {
  const out = join(root, folder);
  mkdirSync(out, { recursive: true });
  const script = join(out, `${name}.bundle`);
  const options = {
    platform,
    dev: false,
    'entry-file': entry,
    'bundle-output': script,
    'sourcemap-output': `${script}.map`,
    'assets-dest': join(out, `${name}-assets`),
    config: 'metro.config.cjs',
  };
  // Makes `--platform android --dev false …`. The arguments of a process must be strings, hence
  // `String` for `dev`.
  const args = Object.entries(options).flatMap(([option, value]) => [`--${option}`, String(value)]);
  const command = ['node_modules/react-native/cli.js', 'bundle', ...args];
  // Node stops a process that prints more than `maxBuffer`, here 64 MB. The error's message leaves
  // out what the command wrote to `stdout`, so that is added.
  await run(process.execPath, command, { cwd: root, maxBuffer: 1 << 26 }).catch(error => {
    throw new Error(`${name} for ${platform}: ${error.message}\n${error.stdout}`);
  });
  if (lacksCompiler)
    return { script: kilobytes(script), byteCode: 'none: React Native has no compiler for Linux on ARM' };
  // Compiles the script that the step above has written, so the two can't run side by side.
  await run(hermesc, ['-emit-binary', '-O', '-w', '-output-source-map', '-out', `${script}.hbc`, script], {
    maxBuffer: 1 << 26,
  });
  return { script: kilobytes(script), byteCode: kilobytes(`${script}.hbc`) };
}

async function bundleAll() {
  settingsFile();
  // Clears what earlier runs left, before any bundle is written. Other folders in build/, such as
  // that of the bench, stay.
  for (const platform of ['android', 'ios'])
    rmSync(join(root, 'build', platform), { recursive: true, force: true });
  const wanted = ['android', 'ios'].flatMap(platform =>
    bundles.map(wantedBundle => ({ ...wantedBundle, platform })),
  );
  // The four bundles are made at the same time. Those of one platform can share a folder, because
  // their files carry the bundle's name.
  await Promise.all(
    wanted.map(async ({ name, entry, component, platform }) => {
      const { script, byteCode } = await bundle(name, entry, platform);
      const file = `build/${platform}/${name}.bundle`;
      // Starts the JavaScript in the bare host, so a bundle that breaks as it loads fails here
      // too.
      if (!componentsOf(join(root, file)).includes(component))
        throw new Error(`${file} does not register ${component}`);
      console.log(`${file} ${script}, byte code ${byteCode}`);
    }),
  );
}

// Builds everything only when started directly, because bench.mjs imports `bundle` and must not
// set off a full build.
if (import.meta.filename === process.argv[1]) {
  await bundleAll().catch(error => {
    console.error(error.message);
    process.exit(1);
  });
}
