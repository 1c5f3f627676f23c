/*
 * Guards the structure of the repository by reading its source text, without running any of it. As
 * the module loads, it lists the files once and picks out their import paths with a pattern, and
 * the tests share these lists. `crossing` turns a rule about an importing and an imported path
 * into a list of violations, so that a failure names the pairs. The tests for circles follow the
 * imports as a graph, and the last two compare components with the names that the gallery's demos
 * declare.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';
// Posix paths, so that they are the same on every computer.
import { basename, dirname, join } from 'node:path/posix';

const root = resolve(__dirname, '..');

const files = ['apps', 'packages', 'simulator'].flatMap(folder =>
  readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })
    .map(file => join(folder, file.replaceAll('\\', '/')))
    .filter(file => !file.includes('node_modules')),
);
const sources = files.filter(file => /^(apps|packages).*\.tsx?$/.test(file));

/**
 * Finds paths in single quotes after `from`, `import` or `import(`, so imports of types count too.
 * Paths in `require` or `jest.mock` don't.
 */
const allImports = sources.flatMap(file =>
  [...readFileSync(join(root, file), 'utf8').matchAll(/(?:from|import\(|import) ?'([^']+)'/g)].map(
    ([, path]) => ({ file, path: path! }),
  ),
);

/** All imports by a relative path. The paths are relative to the root. */
const imports = allImports
  .filter(({ path }) => path.startsWith('.'))
  .map(({ file, path }) => ({ file, imported: join(dirname(file), path) }));

const crossing = (isWrong: (file: string, imported: string) => boolean) =>
  imports
    .filter(({ file, imported }) => isWrong(file, imported))
    .map(({ file, imported }) => `${file} → ${imported}`);

test('no file names differ only in upper and lower case, which macOS and Windows ignore', () => {
  // Endings are cut off, so that `Card.ts` and `card.tsx` clash as well. The set merges `Card.ts`
  // with `Card.tsx`, whose names don't differ in case.
  const names = [...new Set(files.map(file => file.replace(/\.tsx?$/, '')))];
  const folded = names.map(name => name.toLowerCase());
  const isDouble = (name: string) => folded.indexOf(name) !== folded.lastIndexOf(name);
  expect(names.filter((_, at) => isDouble(folded[at]!))).toEqual([]);
});

test('imports are found, because the tests below would pass without any', () => {
  const file = 'apps/supplier/src/features/home/HomeHeader.tsx';
  expect(imports).toContainEqual({ file, imported: 'apps/supplier/src/ui/menus/define' });
});

/** The package or app that a file belongs to, such as `packages/phone`. */
const home = (path: string) => path.split('/').slice(0, 2).join('/');

test('packages and apps import only their own files by path, and nothing imports the simulator', () => {
  // A path in the simulator has a home such as `simulator/src`, which no source file shares, so
  // the same comparison covers both rules.
  expect(crossing((file, imported) => home(file) !== home(imported) && !file.endsWith('.test.ts'))).toEqual(
    [],
  );
});

/** The layers of the business bundle, the lowest first. All other folders are above them. */
const floors = ['core', 'ui', 'features'];
/**
 * Gives `ui`, `menus`, `define` for `apps/supplier/src/ui/menus/define`, and undefined for paths
 * outside the business bundle.
 */
const placeOf = (path: string) => /^apps\/supplier\/src\/(.*)/.exec(path)?.[1]?.split('/');
/**
 * `core` is 0, `ui` 1 and `features` 2. Anything else, such as the bundle's index, gets 3 and may
 * import from all of them.
 */
const floorOf = ([floor = '']: string[]) => (floors.includes(floor) ? floors.indexOf(floor) : floors.length);

test('the business bundle imports only downwards: features → ui → core', () => {
  const found = crossing((file, imported) => {
    const [from, to] = [placeOf(file), placeOf(imported)];
    // A file in `ui` that imports from `features` gives 1 < 2 and is reported. Imports within a
    // layer pass.
    return from !== undefined && to !== undefined && floorOf(from) < floorOf(to);
  });
  expect(found).toEqual([]);
});

test('a feature never imports another feature', () => {
  const featureOf = (path: string) => /^apps\/supplier\/src\/features\/(\w+)/.exec(path)?.[1];
  const found = crossing((file, imported) => {
    const [from, to] = [featureOf(file), featureOf(imported)];
    return from !== undefined && to !== undefined && from !== to;
  });
  expect(found).toEqual([]);
});

test('the apps read sizes from the current window', () => {
  const atLoad = /\b(screenWidth|screenHeight|DEVICE_WIDTH|DEVICE_HEIGHT|Dimensions|pxToDp\()/;
  /** Sizes that only get smaller on a narrow phone may be calculated once. */
  const smaller = /Math\.min\((\w+), pxToDp\(\1\)\)/g;
  // Allowed calls such as `Math.min(12, pxToDp(12))` are cut out before the search. With two
  // different numbers the call stays and is found.
  const found = sources
    .filter(file => file.startsWith('apps/') && !file.includes('.test.'))
    .filter(file => atLoad.test(readFileSync(join(root, file), 'utf8').replace(smaller, '')));
  // This file may, because it defines variables with these names for the style sheets.
  expect(found).toEqual(['apps/supplier/src/ui/theme/colors.ts']);
});

/** The circles in a list of pairs [from, to]. */
function circlesIn(steps: [from: string, to: string | undefined][]) {
  const next = new Map<string, string[]>();
  for (const [from, to] of steps) if (to) next.set(from, [...(next.get(from) ?? []), to]);
  const done = new Set<string>();
  const circles: string[] = [];
  const walk = (file: string, road: string[]) => {
    // Must come before the check of `done`, because a file on the road is already done. If a and b
    // import each other, the walk returns to a with the road a, b and notes `a → b → a`.
    if (road.includes(file)) circles.push([...road.slice(road.indexOf(file)), file].join(' → '));
    // Follows each file only once. This may leave out some circles, but finds at least one if
    // there are any, which is enough to fail a test.
    if (done.has(file)) return;
    done.add(file);
    for (const to of next.get(file) ?? []) walk(to, [...road, file]);
  };
  for (const file of next.keys()) walk(file, []);
  return circles;
}

test('no files import one another in a circle', () => {
  const fileOf = (path: string) =>
    ['.ts', '.tsx', '/index.ts', '/index.tsx']
      .map(end => path + end)
      .find(file => existsSync(join(root, file)));
  expect(circlesIn(imports.map(({ file, imported }) => [file, fileOf(imported)]))).toEqual([]);
});

test('no packages import one another in a circle', () => {
  const packages = files
    .filter(file => /^packages\/[^/]+\/package\.json$/.test(file))
    .map(file => ({ folder: home(file), name: JSON.parse(readFileSync(join(root, file), 'utf8')).name }));
  // The added slashes keep a package from matching another whose name merely begins the same. A
  // package that imports itself by its name counts as a circle too.
  const steps = allImports.map(({ file, path }): [string, string | undefined] => [
    home(file),
    packages.find(({ name }) => `${path}/`.startsWith(`${name}/`))?.folder,
  ]);
  expect(steps).toContainEqual(['packages/toasts', 'packages/phone']);
  expect(circlesIn(steps)).toEqual([]);
});

/** The component names of all demos in a folder of the gallery. */
function namesShown(folder: string) {
  const demos = join(root, 'simulator/src/gallery', folder);
  // Reads `name: 'A, B', kit:` in a demo as the two names A and B. A file without such a line adds
  // nothing.
  return readdirSync(demos).flatMap(
    file => /name:\s*'(.+)',?\s*kit:/.exec(readFileSync(join(demos, file), 'utf8'))?.[1]?.split(', ') ?? [],
  );
}

test('the gallery shows every export of the component library', () => {
  const index = readFileSync(join(root, 'packages/common-components/src/index.ts'), 'utf8');
  // `export { A, type B, C as D }` gives A and D, because a type has nothing to show and D is the
  // name that users import.
  const names = [...index.matchAll(/export \{([^}]+)\}/g)]
    .flatMap(([, list]) => list!.split(','))
    .filter(name => name.trim() && !/^\s*type /.test(name))
    .map(name => name.trim().split(' as ').at(-1)!);
  const shown = namesShown('library');
  expect(names).toContain('ZVModal');
  expect(names.filter(name => !shown.includes(name))).toEqual([]);
});

test('the gallery shows every component of ui that several folders use', () => {
  const shown = namesShown('app');
  // One import from another folder is enough to make a component shared. It counts only if its
  // file begins with a capital and exports the same name, which leaves out helpers.
  const shared = imports
    .filter(({ file, imported }) => dirname(file) !== dirname(imported) && placeOf(imported)?.[0] === 'ui')
    .filter(({ imported }) => {
      const component = new RegExp(`export (const|function) ${basename(imported)}\\b`);
      const source = join(root, `${imported}.tsx`);
      return (
        /^[A-Z]/.test(basename(imported)) &&
        existsSync(source) &&
        component.test(readFileSync(source, 'utf8'))
      );
    })
    .map(({ imported }) => basename(imported));
  expect([...new Set(shared)].filter(name => !shown.includes(name))).toEqual([]);
});
