import { execSync } from 'node:child_process';
import { type BrowserContext, chromium, devices } from '@playwright/test';
import chromiumFiles from '@sparticuz/chromium';
import { serveFolder } from '../stand-in/app';
import { serve } from '../stand-in/serve';

const STARTS = 10;

type Start = { milliseconds: number; kilobytes: number };
type Case = { name: string; context: BrowserContext; address: string; usable: string };

const median = (numbers: number[]) =>
  Math.round(numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)] ?? 0);

function build(folder: string, entry = '') {
  console.log(`Building ${folder} …`);
  execSync(`node node_modules/expo/bin/cli export --platform web --output-dir ${folder}`, {
    env: { ...process.env, ENTRY: entry, EXPO_NO_TELEMETRY: '1' },
    stdio: 'ignore',
  });
}

/** Loads the page without any cache and waits until customers can press what they came for. */
async function start({ context, address, usable }: Case): Promise<Start> {
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Network.setCacheDisabled', { cacheDisabled: true });

  await page.goto(address);
  await page.waitForSelector(usable);
  await page.waitForSelector('[data-testid=loading-animation-screen]', { state: 'detached' });
  const measured = await page.evaluate(() => {
    const scripts = performance
      .getEntriesByType('resource')
      .filter((entry) => entry.name.endsWith('.js')) as PerformanceResourceTiming[];
    return {
      milliseconds: performance.now(),
      kilobytes: scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0) / 1000,
    };
  });
  await page.close();
  return measured;
}

/** Everyone takes turns, so that a busy moment of the machine slows all alike. */
async function compare(cases: Case[]) {
  const starts = cases.map((): Start[] => []);
  for (let round = 0; round < STARTS; round++) {
    for (const [index, each] of cases.entries()) starts[index]?.push(await start(each));
  }
  return cases.map(({ name }, index) => ({
    start: name,
    'median (ms)': median(starts[index]?.map(({ milliseconds }) => milliseconds) ?? []),
    'scripts (kB, gzip)': median(starts[index]?.map(({ kilobytes }) => kilobytes) ?? []),
  }));
}

/** Milliseconds from the finger on a button to the first picture of it pressed. */
async function press(context: BrowserContext, address: string) {
  const page = await context.newPage();
  await page.goto(address);
  const button = page.getByRole('button').first();
  await button.hover();
  const painted = await button.evaluateHandle((element) => ({
    milliseconds: new Promise<number>((resolve) => {
      let start = 0;
      element.addEventListener('mousedown', ({ timeStamp }) => {
        start = timeStamp;
      });
      // The second frame begins once the first, with the change in it, has been painted.
      new MutationObserver(() =>
        requestAnimationFrame(() =>
          requestAnimationFrame(() => resolve(performance.now() - start)),
        ),
      ).observe(element, { attributeFilter: ['style'] });
    }),
  }));
  await page.mouse.down();
  const milliseconds = await painted.evaluate((press) => press.milliseconds);
  await page.close();
  return milliseconds;
}

build('dist/bench/app');
build('dist/bench/bare', 'bench/bare');
build('dist/bench/gallery', 'gallery');
const app = await serve({ app: serveFolder('dist/bench/app') });
const bare = await serve({ app: serveFolder('dist/bench/bare') });
const gallery = await serve({ app: serveFolder('dist/bench/gallery') });
const browser = await chromium.launch({ executablePath: await chromiumFiles.executablePath() });
const openBrowser = () => browser.newContext(devices['Pixel 7']);

const tabs = '[data-testid=home-navbar-tab]';
const customer = await openBrowser();
const page = await customer.newPage();
await page.goto(app.origin);
const popUp = page.waitForEvent('popup');
await page.getByTestId('oauth-login').click();
await (await popUp).getByText('Amara Okafor').click();
await page.waitForSelector(tabs);
await page.close();

console.table(
  await compare([
    {
      name: 'bare app',
      context: await openBrowser(),
      address: bare.origin,
      usable: '[data-testid=bare-button]',
    },
    {
      name: 'login screen',
      context: await openBrowser(),
      address: app.origin,
      usable: '[data-testid=oauth-login]',
    },
    { name: 'tabs, signed in', context: customer, address: app.origin, usable: tabs },
  ]),
);

const buttons = await openBrowser();
const presses: number[] = [];
for (let round = 0; round < STARTS; round++) {
  presses.push(await press(buttons, `${gallery.origin}/?group=buttons`));
}
console.log(`A pressed button shows it after ${median(presses)} ms (median).`);

await browser.close();
for (const server of [app, bare, gallery]) server.close();
process.exit(0);
