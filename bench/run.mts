import { execSync } from 'node:child_process';
import { type BrowserContext, chromium, devices, type Page } from '@playwright/test';
import chromiumFiles from '@sparticuz/chromium';
import { serveFolder } from '../stand-in/app';
import { serve } from '../stand-in/serve';

const STARTS = 10;

type Start = { milliseconds: number; kilobytes: number };

const median = (numbers: number[]) =>
  numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)] ?? 0;

function build(folder: string, entry = '') {
  console.log(`Building ${folder} …`);
  execSync(`node node_modules/expo/bin/cli export --platform web --output-dir ${folder}`, {
    env: { ...process.env, ENTRY: entry, EXPO_NO_TELEMETRY: '1' },
    stdio: 'ignore',
  });
}

/** Loads the page without any cache and waits until the customer can press what they came for. */
async function start(page: Page, load: () => Promise<unknown>, usable: string): Promise<Start> {
  await load();
  await page.waitForSelector(usable);
  await page.waitForSelector('[data-testid=loading-animation-screen]', { state: 'detached' });
  return page.evaluate(() => {
    const scripts = performance
      .getEntriesByType('resource')
      .filter((entry) => entry.name.endsWith('.js')) as PerformanceResourceTiming[];
    return {
      milliseconds: performance.now(),
      kilobytes: scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0) / 1000,
    };
  });
}

async function measure(name: string, context: BrowserContext, address: string, usable: string) {
  const starts: Start[] = [];
  for (let i = 0; i < STARTS; i++) {
    const page = await context.newPage();
    const devtools = await context.newCDPSession(page);
    await devtools.send('Network.setCacheDisabled', { cacheDisabled: true });
    starts.push(await start(page, () => page.goto(address), usable));
    await page.close();
  }
  return {
    start: name,
    'median (ms)': Math.round(median(starts.map(({ milliseconds }) => milliseconds))),
    'scripts (kB, gzip)': Math.round(median(starts.map(({ kilobytes }) => kilobytes))),
  };
}

build('dist/bench/app');
build('dist/bench/bare', 'bench/bare');

const [app, bare] = await Promise.all([
  serve({ app: serveFolder('dist/bench/app') }),
  serve({ app: serveFolder('dist/bench/bare') }),
]);
const browser = await chromium.launch({ executablePath: await chromiumFiles.executablePath() });
const open = () => browser.newContext(devices['Pixel 7']);

const customer = await open();
const results = [
  await measure('bare app', await open(), bare.origin, '[data-testid=bare-button]'),
  await measure('login screen', await open(), app.origin, '[data-testid=oauth-login]'),
];

const page = await customer.newPage();
await page.goto(app.origin);
const popUp = page.waitForEvent('popup');
await page.getByTestId('oauth-login').click();
await (await popUp).getByText('Amara Okafor').click();
const tabs = '[data-testid=home-navbar-tab]';
await page.waitForSelector(tabs);
await page.close();
results.push(await measure('tabs, signed in', customer, app.origin, tabs));

console.table(results);

await browser.close();
app.close();
bare.close();
process.exit(0);
