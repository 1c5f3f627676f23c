import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { findRoute } from '../../../packages/host/src/router/routes';
import { routes } from './routes';

jest.mock('./core/usage/tracking', () => ({ tracking: {} }));

const apps = join(__dirname, '../..');
const sources = readdirSync(apps, { recursive: true, encoding: 'utf8' })
  .filter(file => /(?<!\.test)\.tsx?$/.test(file) && !file.includes('node_modules'))
  .map(file => readFileSync(join(apps, file), 'utf8'));

/** Finds the route names: in a push, or in a table whose entries are pushed. */
const places =
  /(?:history\.(?:push|replace)|cellClick)\(([^,)]*)|\b(?:screen|key): ('[A-Z]\w+')|Routes\b[^{}]*= \{([^}]*)\}/g;

test('each screen that another one opens is in the table', () => {
  const opened = sources.flatMap(text =>
    [...text.matchAll(places)].flatMap(([, ...found]) => found.join().match(/(?<=')\w+(?=')/g) ?? []),
  );
  const missing = [...new Set(opened)].filter(name => !findRoute(routes, name));
  // A tab, the login of the other bundle, and two pages that this platform doesn't have.
  expect(missing.sort()).toEqual(['Booking', 'MarketList', 'Welcome', 'agreement']);
});
