// npm run bench: sizes and times beside those of the emptiest app and page, measured in one run.
import { chromium } from '@playwright/test';
import { bundle } from './bundle.mjs';
import { findChromium } from './install.mjs';
import { serveSimulator } from './serveSimulator.mjs';

const slowedBy = 4;

const median = values => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];
const kilobytes = bytes => `${Math.round(bytes / 1024)} kB`;
const line = (what, value, beside) => console.log(`${what.padEnd(46)} ${value.padStart(9)}   ${beside}`);
const times = (value, base) => `${(value / base).toFixed(2)} × ${Math.round(base)} ms`;

async function sizes() {
  const folder = 'build/bench';
  const [empty, shell, supplier] = await Promise.all([
    bundle('empty', 'scripts/bench/emptyApp.tsx', 'android', folder),
    bundle('SupplierMain', 'apps/shell/src/index.ts', 'android', folder),
    bundle('supplier', 'apps/supplier/src/index.ts', 'android', folder),
  ]);
  const beside = `empty React Native app: ${kilobytes(empty.byteCode)}`;
  line('byte code of SupplierMain', kilobytes(shell.byteCode), beside);
  line('byte code of supplier', kilobytes(supplier.byteCode), beside);
}

/** Keeps the moment at which a text first stands on the page, in ms since the page was asked for. */
const watchFor = text => {
  window.benchSeen = new Promise(resolve => {
    const look = () => {
      if (document.body?.textContent.includes(text)) resolve(performance.now());
      else requestAnimationFrame(look);
    };
    look();
  });
};

async function withPage(browser, work) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 }, hasTouch: true });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowedBy });
  try {
    return await work(page);
  } finally {
    await context.close();
  }
}

const opening = (browser, path, text) =>
  withPage(browser, async page => {
    await page.addInitScript(watchFor, text);
    await page.goto(origin + path);
    return page.evaluate(() => window.benchSeen);
  });

const signingIn = browser =>
  withPage(browser, async page => {
    await page.addInitScript(() => localStorage.setItem('supplier:isPrivacyVisibleStatus', '1'));
    await page.goto(origin);
    await page.getByText('账号 登录').click();
    const passport = page.getByText('13800000001');
    await passport.waitFor();
    await page.waitForLoadState('networkidle');
    await page.evaluate(watchFor, '报价');
    const started = await page.evaluate(() => performance.now());
    await passport.click();
    return (await page.evaluate(() => window.benchSeen)) - started;
  });

/** Figures that a page of `simulator/src/bench` measures itself: the app's piece and a bare one of the same texts. */
const measured = (browser, name) =>
  withPage(browser, async page => {
    await page.goto(`${origin}/measure?case=${name}`);
    const handle = await page.waitForFunction(() => window.benchResult, undefined, { timeout: 120_000 });
    return handle.jsonValue();
  });

async function starts(browser) {
  const [empty, welcome, login] = [[], [], []];
  for (let round = 0; round < 7; round += 1) {
    empty.push(await opening(browser, '/bench/empty.html', 'empty'));
    welcome.push(await opening(browser, '/', '账号 登录'));
    login.push(await signingIn(browser));
  }
  const base = median(empty);
  const shown = median(welcome);
  line(
    'opening the page to a usable Welcome',
    `${Math.round(shown)} ms`,
    `${times(shown, base)} (empty page)`,
  );
  line('login tap to the tabs', `${Math.round(median(login))} ms`, '');
}

async function pieces(browser) {
  for (const [name, what, bare] of [
    ['cells', 'mounting 500 cells with icon and badge', '500 bare rows'],
    ['tick', 'one tick with 500 order lines loaded', 'one tick in a bare list'],
    ['fling', 'a fling through 2,000 rows of the paged list', 'a bare FlatList'],
  ]) {
    const { ours, bare: base } = await measured(browser, name);
    line(what, `${ours.toFixed(1)} ms`, `${(ours / base).toFixed(2)} × ${base.toFixed(1)} ms (${bare})`);
  }
}

console.log(`Chromium with a processor slowed ${slowedBy} times; medians.\n`);
await sizes();
const { origin, stop } = await serveSimulator(process.env.PORT ?? 5193);
const browser = await chromium.launch({
  executablePath: findChromium(),
  args: ['--disable-background-networking'],
});
try {
  await starts(browser);
  await pieces(browser);
} finally {
  await browser.close();
  stop();
}
