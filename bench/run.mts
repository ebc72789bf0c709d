import { execSync } from 'node:child_process';
import { type BrowserContext, chromium, devices, type Page } from '@playwright/test';
import chromiumFiles from '@sparticuz/chromium';
import { signInAs } from '../e2e/signInAs';
import { serveFolder } from '../stand-in/app';
import { serve } from '../stand-in/serve';

const ROUNDS = 10;
/** Home is usable once its tile grid can be pressed. */
const BILL_TILE = 'zuviz3.homePage.grid.billsAndPayment';

/** Each tab that is timed, and the tile that shows it to be usable. */
const tabs = [
  { name: 'Home', tile: BILL_TILE },
  { name: 'Broadband', tile: 'parental-controls' },
];

type Tab = (typeof tabs)[number];
type Start = { milliseconds: number; kilobytes: number };

const median = (numbers: number[]) =>
  Math.round(numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)] ?? 0);

const browser = await chromium.launch({ executablePath: await chromiumFiles.executablePath() });

/** Builds the app, or what takes its place, for production. Gives a new visitor at each call. */
async function build(name: string, entry = '') {
  const folder = `dist/bench/${name}`;
  console.log(`Building ${folder} …`);
  execSync(`npm run build -- ${folder}`, {
    env: { ...process.env, ENTRY: entry },
    stdio: 'ignore',
  });
  const { origin } = await serve({ app: serveFolder(folder) });
  return () => browser.newContext({ ...devices['Pixel 7'], baseURL: origin });
}

/** Loads the page without any cache and waits until customers can press what they came for. */
async function start(visitor: BrowserContext, usable: string): Promise<Start> {
  const page = await visitor.newPage();
  const devtools = await visitor.newCDPSession(page);
  await devtools.send('Network.setCacheDisabled', { cacheDisabled: true });

  await page.goto('/');
  // Asked at each frame: a locator would look again only every half second.
  const waiting = await page.waitForFunction((usable) => {
    const ids = [usable, 'loading-animation-screen'];
    const [control, splash] = ids.map((id) => document.querySelector(`[data-testid="${id}"]`));
    if (!control || splash) return undefined;

    const scripts = performance
      .getEntriesByType('resource')
      .filter((entry) => entry.name.endsWith('.js')) as PerformanceResourceTiming[];
    return {
      milliseconds: performance.now(),
      kilobytes: scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0) / 1000,
    };
  }, usable);
  const measured = (await waiting.jsonValue()) as Start;
  await page.close();
  return measured;
}

/** Milliseconds from the finger on a tab to the first picture with its tiles. */
async function openTab(
  visitor: BrowserContext,
  { name, tile }: Tab,
  prepare?: (page: Page) => Promise<unknown>,
) {
  const page = await visitor.newPage();
  await prepare?.(page);
  await page.goto('/app/tab/mobile', { waitUntil: 'networkidle' });
  const tab = page.getByRole('tab', { name });
  const painted = await tab.evaluateHandle(
    (element, tile) => ({
      milliseconds: new Promise<number>((resolve) => {
        element.addEventListener('mousedown', ({ timeStamp }) => {
          new MutationObserver(() => {
            if (!document.querySelector(`[data-testid="${tile}"]`)) return;
            requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - timeStamp)));
          }).observe(document.body, { childList: true, subtree: true });
        });
      }),
    }),
    tile,
  );
  await tab.click();
  const milliseconds = await painted.evaluate((opening) => opening.milliseconds);
  await page.close();
  return milliseconds;
}

const forgetAnswers = (page: Page) =>
  page.addInitScript(() => localStorage.removeItem('KOVA_OFFLINE_CACHE'));

/** Milliseconds from the finger on a button to the first picture of it pressed. */
async function press(visitor: BrowserContext) {
  const page = await visitor.newPage();
  await page.goto('/?group=buttons');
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

const visitApp = await build('app');
const visitBare = await build('bare', 'bench/bare');
const visitGallery = await build('gallery', 'gallery');

const customer = await visitApp();
const firstVisit = await customer.newPage();
await signInAs('Amara', firstVisit);
for (const { name, tile } of tabs) {
  await firstVisit.getByRole('tab', { name }).click();
  await firstVisit.getByTestId(tile).waitFor();
}
// Answers are written to storage once a second.
await firstVisit.waitForTimeout(3000);
await firstVisit.close();

const cases = [
  { name: 'bare app', visitor: await visitBare(), usable: 'bare-button' },
  { name: 'login screen', visitor: await visitApp(), usable: 'oauth-login' },
  { name: 'Home, signed in', visitor: customer, usable: BILL_TILE },
];
const starts: Record<string, Start[]> = {};
// They take turns, so that a busy moment of the machine slows all alike.
for (let round = 0; round < ROUNDS; round++) {
  for (const { name, visitor, usable } of cases) {
    starts[name] = [...(starts[name] ?? []), await start(visitor, usable)];
  }
}
console.table(
  Object.entries(starts).map(([name, measured]) => ({
    start: name,
    'median (ms)': median(measured.map(({ milliseconds }) => milliseconds)),
    'scripts (kB, gzip)': median(measured.map(({ kilobytes }) => kilobytes)),
  })),
);

const openings = [
  { name: 'with stored answers' },
  { name: 'after a start without stored answers', prepare: forgetAnswers },
];
for (const { name, prepare } of openings) {
  for (const tab of tabs) {
    const times: number[] = [];
    for (let round = 0; round < ROUNDS; round++) times.push(await openTab(customer, tab, prepare));
    console.log(`${tab.name} opens from another tab in ${median(times)} ms ${name} (median).`);
  }
}

const finger = await visitGallery();
const presses: number[] = [];
for (let round = 0; round < ROUNDS; round++) presses.push(await press(finger));
console.log(`A pressed button shows it after ${median(presses)} ms (median).`);

process.exit();
