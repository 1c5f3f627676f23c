// npm run bench: compares sizes and times with those of an empty app and an empty page, in one run.
import { chromium } from '@playwright/test';
import { mainThreadTime, markWhenShown, unwatched } from './bench/mainThread.mjs';
import { bundle } from './bundle.mjs';
import { findChromium } from './install.mjs';
import { serveSimulator } from './serveSimulator.mjs';

const rounds = 11;
const port = Number(process.env.PORT ?? 5193);

/**
 * Sorts a copy, because `starts` pairs each value with the empty page's value of the same round by
 * its place.
 */
const sorted = values => [...values].sort((a, b) => a - b);
/**
 * Of 11 rounds this is the sixth smallest value. An even number of rounds would give the upper of
 * the two middle ones.
 */
const median = values => sorted(values)[Math.floor(values.length / 2)];
/** The range that contains the middle half of the values. */
const spread = values => {
  // Of 11 values, these are the third and the ninth smallest.
  const all = sorted(values);
  return [all[Math.floor(all.length / 4)], all[Math.floor((all.length * 3) / 4)]];
};
/**
 * `value` must be a string because of `padStart`. Longer ones stay whole, such as the sentence
 * that stands in for a missing byte code size.
 */
const line = (what, value, beside = '') => console.log(`${what.padEnd(48)} ${value.padStart(9)}   ${beside}`);

async function sizes() {
  const folder = 'build/bench';
  const [empty, shell, supplier] = await Promise.all([
    bundle('empty', 'scripts/bench/emptyApp.tsx', 'android', folder),
    bundle('SupplierMain', 'apps/shell/src/index.ts', 'android', folder),
    bundle('supplier', 'apps/supplier/src/index.ts', 'android', folder),
  ]);
  const beside = `empty React Native app: ${empty.byteCode}`;
  line('byte code of SupplierMain', shell.byteCode, beside);
  line('byte code of supplier', supplier.byteCode, beside);
}

async function withPage(browser, work) {
  // A new context has its own storage and cache, so no measurement profits from what an earlier
  // one loaded.
  const context = await browser.newContext({ viewport: { width: 375, height: 812 }, hasTouch: true });
  // Consent has been given before: the page's button can be pressed at once.
  await context.addInitScript(() => localStorage.setItem('supplier:isPrivacyVisibleStatus', '1'));
  try {
    return await work(await context.newPage());
  } finally {
    await context.close();
  }
}

const opening = (browser, address, text) =>
  withPage(browser, async page => {
    // Must be registered before `goto`, so that the observer already runs when the text appears.
    await page.addInitScript(markWhenShown, { text, name: 'usable' });
    return mainThreadTime(browser, page, 'usable', () => page.goto(address));
  });

const signingIn = (browser, address) =>
  withPage(browser, async page => {
    await page.goto(address);
    await page.getByText('账号 登录').click();
    const passport = page.getByText('13800000001');
    await passport.waitFor();
    // Lets the first page finish loading before the trace begins, so that its leftover work
    // doesn't count as part of signing in.
    await page.waitForLoadState('networkidle');
    const work = async () => {
      // The observer is set up before the mark `tap`, from which the time counts, so the cost of
      // setting it up stays out.
      await page.evaluate(markWhenShown, { text: '报价', name: 'tabs' });
      await page.evaluate(() => performance.mark('tap'));
      await passport.click();
    };
    return mainThreadTime(browser, page, 'tabs', work, 'tap');
  });

async function starts(browser, app, emptyPage) {
  const [empty, welcome, login] = [[], [], []];
  for (let round = 0; round < rounds; round += 1) {
    // Each round measures all three in turn. A slow spell of the machine then tends to affect them
    // alike, and less of it shows in the ratios.
    empty.push(await opening(browser, emptyPage, 'empty'));
    welcome.push(await opening(browser, app, '账号 登录'));
    login.push(await signingIn(browser, app));
  }
  const base = median(empty);
  for (const [what, values] of [
    ['Welcome until its button can be pressed', welcome],
    ['login tap to the tabs', login],
  ]) {
    // The range comes from the ratios within each round, but the printed ratio from the medians. A
    // round with 300 ms against the empty page's 200 ms adds 1.5 to the range's values.
    const [low, high] = spread(values.map((value, round) => value / empty[round]));
    const ratio = (median(values) / base).toFixed(2);
    const beside = `${ratio} × the empty page's ${Math.round(base)} ms (${low.toFixed(2)} to ${high.toFixed(2)})`;
    line(what, `${Math.round(median(values))} ms`, beside);
  }
}

/**
 * The results that a page of `simulator/src/bench` has measured, for the app's component and a minimal one.
 */
const measured = (browser, app, name) =>
  withPage(browser, async page => {
    await page.goto(`${app}/measure?case=${name}`);
    const handle = await page.waitForFunction(() => window.benchResult, undefined, { timeout: 120_000 });
    return handle.jsonValue();
  });

async function pieces(browser, app) {
  for (const [name, what, bare] of [
    ['cells', 'mounting 500 cells with icon and badge', 'the same picture from plain views'],
    ['tick', 'one tick with 500 order lines loaded', 'one tick in a bare list'],
  ]) {
    // With 30 ms for ours and 20 ms for the bare one, the line shows `30.0 ms` and `1.50 × 20.0
    // ms`.
    const { ours, bare: base } = await measured(browser, app, name);
    line(what, `${ours.toFixed(1)} ms`, `${(ours / base).toFixed(2)} × ${base.toFixed(1)} ms (${bare})`);
  }
  const { ours, bare } = await measured(browser, app, 'fling');
  const late = ({ over16, over33 }) => `${over16} over 16.7 ms, ${over33} over 33 ms`;
  line(
    'a fling through 2,000 rows of the paged list',
    `${ours.frames}`,
    `frames: ${late(ours)}; a bare FlatList: ${late(bare)}`,
  );
}

console.log("Times of the page's main thread; medians.\n");
// Bundling keeps the processor busy, so it finishes before any time is measured.
await sizes();
const app = await serveSimulator(port);
/**
 * The empty page takes the next port, so a given PORT needs a free one after it.
 */
const emptyPage = await serveSimulator(port + 1, 'simulator/bench/vite.config.ts');
const browser = await chromium.launch({
  executablePath: findChromium(),
  args: ['--disable-background-networking', unwatched],
});
try {
  await starts(browser, app.origin, emptyPage.origin);
  await pieces(browser, app.origin);
} finally {
  await browser.close();
  app.stop();
  emptyPage.stop();
}
