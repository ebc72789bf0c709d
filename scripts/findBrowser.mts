import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { chromium } from '@playwright/test';
import linuxBrowser from '@sparticuz/chromium';

/**
 * Returns the path of the browser for the tests, the benchmark and the pictures. For Linux, it comes
 * with the npm packages. On other systems, the first call downloads Playwright's own.
 */
export async function findBrowser() {
  if (process.platform === 'linux' && process.arch === 'x64') return linuxBrowser.executablePath();
  const path = chromium.executablePath();
  if (!existsSync(path)) {
    const download = ['node_modules/@playwright/test/cli.js', 'install', '--no-shell', 'chromium'];
    spawnSync(process.execPath, download, { stdio: 'inherit' });
  }
  return path;
}
