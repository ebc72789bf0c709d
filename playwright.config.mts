import { defineConfig, devices } from '@playwright/test';
import chromium from '@sparticuz/chromium';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 4,
  // Generous: the phone bundles are built on the same machine at the same time.
  timeout: 60_000,
  expect: { timeout: 15_000 },
  forbidOnly: !!process.env.CI,
  // Another try is reported as such; on a busy machine a browser may miss a beat.
  retries: 1,
  reporter: 'list',
  use: {
    ...devices['Pixel 7'],
    launchOptions: { executablePath: await chromium.executablePath() },
    screenshot: 'only-on-failure',
  },
});
