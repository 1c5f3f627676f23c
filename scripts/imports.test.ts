import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';

const root = join(__dirname, '..');

const sources = ['apps', 'packages'].flatMap(folder =>
  readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })
    .filter(file => /\.tsx?$/.test(file) && !file.includes('node_modules'))
    .map(file => join(folder, file)),
);

/** Every import of a file by path, from the root; packages are imported by name. */
const imports = sources.flatMap(file =>
  [...readFileSync(join(root, file), 'utf8').matchAll(/(?:from|import\(|import) ?'(\.[^']+)'/g)].map(
    ([, path]) => ({
      file,
      imported: relative(root, join(root, dirname(file), path!)),
    }),
  ),
);

const crossing = (isWrong: (file: string, imported: string) => boolean) =>
  imports
    .filter(({ file, imported }) => isWrong(file, imported))
    .map(({ file, imported }) => `${file} → ${imported}`);

test('packages and apps stay within themselves, and nothing imports the simulator', () => {
  const home = (path: string) => path.split('/').slice(0, 2).join('/');
  expect(crossing((file, imported) => home(file) !== home(imported) && !file.endsWith('.test.ts'))).toEqual(
    [],
  );
});

/** Folders of the business bundle that features stand on. */
const core = ['config', 'device', 'format', 'menus', 'server', 'session', 'tabs', 'ui', 'update', 'usage'];

const folder = (path: string) => /^apps\/supplier\/src\/(\w+)\//.exec(path)?.[1];
const isFeature = (name?: string) => name !== undefined && !core.includes(name);

test('a feature never imports another feature', () => {
  const found = crossing((file, imported) => {
    const [from, to] = [folder(file), folder(`${imported}/`)];
    return isFeature(from) && isFeature(to) && from !== to;
  });
  expect(found).toEqual([]);
});

test('what features share knows none of them; only the tab bar and the stores name theirs', () => {
  const shared = core.filter(name => name !== 'tabs' && name !== 'session');
  const found = crossing(
    (file, imported) => shared.includes(folder(file) ?? '') && isFeature(folder(`${imported}/`)),
  );
  expect(found).toEqual([]);
});
