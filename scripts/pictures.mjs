// npm run pictures: creates docs/app.png, which shows the current app on three phones.
import { chromium } from '@playwright/test';
import { findChromium } from './install.mjs';
import { serveSimulator } from './serveSimulator.mjs';

const picture = { path: 'docs/app.png', width: 1200, height: 824 };
/**
 * The width of a phone's screen in the picture. The page is drawn at this size, so that its texts stay sharp.
 */
const screenWidth = 342;
const phone = { width: 375, height: 812 };

const text = (page, words) => page.getByText(words, { exact: true });

/** The steps from the home tab to the screen that each phone shows. */
const scenes = [
  async page => text(page, '总金额').waitFor(),
  async page => {
    await text(page, '去订单中心').click();
    for (const line of [2, 4]) await page.getByRole('checkbox').nth(line).click();
  },
  async page => {
    await text(page, '预约').click();
    await text(page, '已预约').click();
    await text(page, '预约码').first().click();
    await page.getByTestId('qrcode').waitFor();
  },
];

async function shoot(browser, origin, scene) {
  const page = await browser.newPage({
    viewport: phone,
    deviceScaleFactor: screenWidth / phone.width,
    hasTouch: true,
  });
  await page.goto(`${origin}/?os=ios&login=13800000001`);
  await text(page, '我知道了').click();
  await scene(page);
  // Waits until pictures are loaded and animations have ended.
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(1000);
  const image = await page.screenshot();
  await page.close();
  return `<img src="data:image/png;base64,${image.toString('base64')}">`;
}

const look = `
  body { margin: 0; height: 100vh; display: flex; align-items: center; justify-content: center; gap: 30px; background: #eaf0ec }
  /* At this size the screen's last rows are drawn by halves. */
  img { width: ${screenWidth}px; height: ${Math.floor((phone.height * screenWidth) / phone.width) - 2}px; object-fit: none; object-position: top; border: 9px solid #1b1e22; border-radius: 42px; box-shadow: 0 12px 28px rgb(27 30 34 / 16%) }
`;

const { origin, stop } = await serveSimulator(process.env.PORT ?? 5194);
const browser = await chromium.launch({ executablePath: findChromium() });
try {
  const phones = await Promise.all(scenes.map(scene => shoot(browser, origin, scene)));
  const page = await browser.newPage({ viewport: picture });
  await page.setContent(`<style>${look}</style>${phones.join('')}`);
  await page.screenshot({ path: picture.path });
  console.log(`Drew ${picture.path}`);
} finally {
  await browser.close();
  stop();
}
