import { availableParallelism } from 'node:os';
import { defineConfig, devices } from '@playwright/test';
import { findBrowser } from './scripts/findBrowser.mjs';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: Math.min(4, availableParallelism()),
  // The slowest tests take twenty seconds on a quiet machine.
  timeout: 120_000,
  expect: { timeout: 15_000 },
  forbidOnly: !!process.env.CI,
  // On a busy machine, a browser can miss an event. Playwright reports tests that needed a second
  // attempt.
  retries: 2,
  reporter: 'list',
  use: {
    ...devices['Pixel 7'],
    // Reduce motion, because a click can miss a page that is still sliding in.
    reducedMotion: 'reduce',
    launchOptions: {
      executablePath: await findBrowser(),
      // A proxy, which many companies require, could not find this computer by that name.
      args: ['--host-resolver-rules=MAP computer.test 127.0.0.1', '--proxy-server=direct://'],
      // Customers' browsers have scroll bars, too.
      ignoreDefaultArgs: ['--hide-scrollbars'],
    },
    screenshot: 'only-on-failure',
  },
});
