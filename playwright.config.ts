import { defineConfig } from '@playwright/test';
import { installedChromium } from './scripts/install.mjs';

const port = process.env.PORT ?? '5183';
/** While working, the tests can run against a simulator that is already open: SIMULATOR_URL=http://localhost:5173 */
const running = process.env.SIMULATOR_URL;
const address = running ?? `http://localhost:${port}`;

export default defineConfig({
  testDir: 'e2e',
  // Each simulator has its own folder, so that runs don't delete each other's traces.
  outputDir: `build/e2e/${new URL(address).port}`,
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // A test that passes only at its second try is reported as flaky.
  retries: 1,
  // Tests take longer on a busy machine.
  timeout: 120_000,
  expect: { timeout: 15_000 },
  reporter: [['list']],
  use: {
    baseURL: address,
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    trace: 'retain-on-failure',
    launchOptions: { executablePath: installedChromium(), args: ['--disable-background-networking'] },
  },
  webServer: running
    ? undefined
    : {
        // The built simulator starts each page at once, where the development server sends hundreds of files.
        command: 'node scripts/serveSimulator.mjs',
        env: { PORT: port },
        url: address,
        timeout: 180_000,
      },
});
