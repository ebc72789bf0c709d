import { defineConfig, devices } from '@playwright/test';
import chromium from '@sparticuz/chromium';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 4,
  forbidOnly: !!process.env.CI,
  reporter: 'list',
  use: {
    ...devices['Pixel 7'],
    launchOptions: { executablePath: await chromium.executablePath() },
    screenshot: 'only-on-failure',
  },
});
