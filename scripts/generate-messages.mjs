// Writes the TypeScript code of the tracking messages from their .proto file. With --check it writes
// nothing and fails when the committed code is stale.
import { execFileSync } from 'node:child_process';
import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const { resolve } = createRequire(import.meta.url);
const root = fileURLToPath(new URL('..', import.meta.url));
const messages = join(root, 'packages/tracer/proto');
const committed = join(root, 'packages/tracer/src/generated');

function generate(out) {
  const plugin = join(dirname(resolve('@bufbuild/protoc-gen-es/package.json')), 'bin/protoc-gen-es');
  // `clean` empties the output folder first, so that code of deleted messages doesn't linger.
  const template = {
    version: 'v2',
    clean: true,
    plugins: [{ local: [process.execPath, plugin], out, opt: ['target=ts'] }],
  };
  const buf = join(dirname(resolve('@bufbuild/buf/package.json')), 'bin/buf');
  execFileSync(process.execPath, [buf, 'generate', messages, '--template', JSON.stringify(template)], {
    cwd: root,
    stdio: 'inherit',
  });
}

function read(folder) {
  // The names go along with the contents, so a missing or an extra file counts as stale too.
  // Sorting makes the comparison independent of the order in which the folder is read.
  return readdirSync(folder)
    .sort()
    .map(name => [name, readFileSync(join(folder, name), 'utf8')]);
}

if (process.argv.includes('--check')) {
  // The fresh code goes to a temporary folder, so that a check leaves the committed code
  // untouched.
  const fresh = mkdtempSync(join(tmpdir(), 'messages-'));
  try {
    generate(fresh);
    if (JSON.stringify(read(fresh)) !== JSON.stringify(read(committed))) {
      console.error('The code of the tracking messages is stale: run node scripts/generate-messages.mjs');
      // `process.exit` would end the process at once and skip `finally`, which deletes the
      // temporary folder.
      process.exitCode = 1;
    }
  } finally {
    rmSync(fresh, { recursive: true });
  }
} else {
  generate(committed);
}
