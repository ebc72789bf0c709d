import { defineConfig, devices } from '@playwright/test';
import chromium from '@sparticuz/chromium';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 4,
  // Generous: the longest take twenty seconds on a quiet machine.
  timeout: 120_000,
  expect: { timeout: 15_000 },
  forbidOnly: !!process.env.CI,
  // Another try is reported as such; on a busy machine a browser may miss a beat.
  retries: 2,
  reporter: 'list',
  use: {
    ...devices['Pixel 7'],
    // As for a customer who asks for less motion: a click can miss a page that still slides in.
    reducedMotion: 'reduce',
    launchOptions: { executablePath: await chromium.executablePath() },
    screenshot: 'only-on-failure',
  },
});
