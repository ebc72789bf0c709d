import { execSync } from 'node:child_process';
import { type BrowserContext, chromium, devices } from '@playwright/test';
import { enterAs, signInAs } from '../e2e/signInAs';
import { findBrowser } from '../scripts/findBrowser.mjs';
import { serveFolder } from '../stand-in/app';
import { serve } from '../stand-in/serve';
import {
  BILL_TILE,
  forgetAnswers,
  openings,
  openingsOfProspects,
  storeAnswers,
  tabMoments,
  timeMoments,
  timeOpening,
} from './openings.mjs';
import { timePress } from './press.mjs';
import { median, note, printReport } from './report.mjs';
import { createRoundTripCounter } from './roundTrips.mjs';
import { openDeviceSearch, timeChips, timeKeys } from './searchDevices.mjs';
import { openWheels, timeSpin } from './spinWheel.mjs';
import { type Start, timeStart } from './starts.mjs';

// Every result is a median. Script sizes are gzipped.
const START_ROUNDS = 11;
const ROUNDS = 3;

/**
 * In milliseconds, on a slow phone. A fifth longer than the slowest tab needed when it rendered its
 * first words and its first screenful together.
 */
const FIRST_SCREENFUL = 670;

const browser = await chromium.launch({ executablePath: await findBrowser() });

/**
 * Creates a production build of the app, or of the `entry` that replaces the app. Returns a
 * function that creates a new browser context for this build.
 */
async function build(name: string, entry = '') {
  const folder = `dist/bench/${name}`;
  console.log(`Building ${folder} …`);
  execSync(`npm run build -- ${folder}`, {
    env: { ...process.env, ENTRY: entry },
    stdio: 'ignore',
  });
  const { origin, standIn } = await serve({ app: serveFolder(folder) });
  const visit = () => browser.newContext({ ...devices['Pixel 7'], baseURL: origin });
  return Object.assign(visit, { standIn });
}

async function repeat(measure: () => Promise<number>) {
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round++) times.push(await measure());
  return median(times);
}

const visitApp = await build('app');
const visitBare = await build('bare', 'bench/bare');
const visitGallery = await build('gallery', 'gallery');

async function measureStarts(customer: BrowserContext) {
  const [bareVisitor, newcomer] = [await visitBare(), await visitApp()];
  const rounds: Record<'bare' | 'login' | 'home', Start>[] = [];
  // Measure the three starts in turn, so that a busy moment of the machine affects all of them
  // equally.
  while (rounds.length < START_ROUNDS) {
    rounds.push({
      bare: await timeStart(bareVisitor, 'bare-button'),
      login: await timeStart(newcomer, 'oauth-login'),
      home: await timeStart(customer, BILL_TILE),
    });
  }
  const time = (name: 'bare' | 'login' | 'home') =>
    median(rounds.map((round) => round[name].milliseconds));

  note('Bare app', time('bare'), 'ms');
  note('Login screen', time('login'), 'ms');
  note('Login screen, to the bare app', time('login') / time('bare'), '×', 1.8);
  note('Login screen, scripts', median(rounds.map(({ login }) => login.kilobytes)), 'kB', 450);
  note('Signed-in start', time('home'), 'ms');
  note('Signed-in start, to the bare app', time('home') / time('bare'), '×', 3.7);
  note('Signed-in start, scripts', median(rounds.map(({ home }) => home.kilobytes)), 'kB', 720);
}

async function measureRoundTrips(customer: BrowserContext) {
  const hour = 60 * 60 * 1000;
  const countAfter = createRoundTripCounter(customer, visitApp.standIn);
  note('Round trips to Home, after an hour', await countAfter(hour), 'trips', 2);
  note('Round trips to Home, after a week', await countAfter(7 * 24 * hour), 'trips', 2);
  note(
    'Round trips to Home, nothing stored',
    await countAfter(hour, { hasAnswers: false }),
    'trips',
  );
}

async function measureOpenings(customer: BrowserContext, pages = openings) {
  const states = [
    { name: 'with stored answers', aim: 250 },
    { name: 'without', aim: 500, prepare: forgetAnswers },
  ];
  for (const { name, aim, prepare } of states) {
    for (const opening of pages) {
      const time = await repeat(async () => {
        const page = await customer.newPage();
        await prepare?.(page);
        return timeOpening(page, opening).finally(() => page.close());
      });
      note(`${opening.name} opens, ${name}`, time, 'ms', aim);
    }
  }
}

/** Opens the tabs on a processor that is four times slower, like that of a mid-range phone. */
async function measureSlowPhone(customer: BrowserContext) {
  for (const opening of openings) {
    const moments = tabMoments[opening.name];
    if (!moments) continue;
    const rounds: number[][] = [];
    while (rounds.length < ROUNDS) {
      const page = await customer.newPage();
      rounds.push(await timeMoments(page, opening, moments, 4));
      await page.close();
    }
    const time = (moment: number) => median(rounds.map((round) => round[moment] ?? Number.NaN));
    note(`${opening.name} on a slow phone, first words`, time(0), 'ms', 300);
    note(`${opening.name} on a slow phone, first screenful`, time(1), 'ms', FIRST_SCREENFUL);
  }
}

/**
 * Opens the tabs and a TV product with stored responses, while every new response takes 3 s. The app
 * starts with fast servers. Otherwise, its requests would use up the browser's connections, and the
 * scripts of the tabs would have to wait.
 */
async function measureSlowServers(customer: BrowserContext) {
  const { faults } = visitApp.standIn;
  function beforePress() {
    for (const name of ['gateway', 'content', 'services', 'personalisation', 'protection']) {
      faults.set(name, { delay: 3000 });
    }
  }
  const names = [...Object.keys(tabMoments), 'A product page with its options'];
  for (const opening of openings.filter(({ name }) => names.includes(name))) {
    const time = await repeat(async () => {
      const page = await customer.newPage();
      const milliseconds = await timeOpening(page, { ...opening, beforePress });
      await page.close();
      faults.clear();
      return milliseconds;
    });
    note(`${opening.name} opens, with slow servers`, time, 'ms', 500);
  }
}

async function measureProspects() {
  for (const [name, pages] of Object.entries(openingsOfProspects)) {
    const prospect = await visitApp();
    const page = await prospect.newPage();
    await signInAs(name, page);
    // The app first asks Jamie to link his account.
    if (name === 'Jamie') await page.getByRole('button', { name: 'No thanks' }).press('Enter');
    await page.getByRole('tab', { name: 'Broadband' }).click();
    await page.close();
    await storeAnswers(prospect, pages);
    await measureOpenings(prospect, pages);
  }
}

async function measureAnswers() {
  const guestHouse = await (await visitApp()).newPage();
  await openDeviceSearch(guestHouse);
  note('250 devices answer a key', median(await timeKeys(guestHouse)), 'ms', 50);
  note('250 devices answer a chip', median(await timeChips(guestHouse)), 'ms', 50);
  await guestHouse.close();

  const wheels = await (await visitApp()).newPage();
  await openWheels(wheels);
  const longestFrame = await repeat(async () => Math.max(...(await timeSpin(wheels))));
  note('A spinning wheel, longest frame', longestFrame, 'ms', 50);
  await wheels.close();

  const finger = await visitGallery();
  note('A button shows its press', await repeat(() => timePress(finger)), 'ms');
}

console.log('Measuring, which takes some minutes …');
const customer = await visitApp();
const firstVisit = await customer.newPage();
await enterAs('Amara', firstVisit);
await firstVisit.close();
await storeAnswers(customer);

await measureStarts(customer);
await measureOpenings(customer);
// The last measurement has removed the stored responses.
await storeAnswers(customer);
await measureSlowPhone(customer);
await measureSlowServers(customer);
await measureProspects();
await measureAnswers();
// Run this last, because it moves the customer's clock forward.
await measureRoundTrips(customer);
printReport();
process.exit();
