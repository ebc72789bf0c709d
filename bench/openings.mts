import type { BrowserContext, Locator, Page } from '@playwright/test';

/** Home is ready when its tile grid can be pressed. */
export const BILL_TILE = 'zuviz3.homePage.grid.billsAndPayment';

/**
 * How long a customer looks at the first screen before pressing anything, in milliseconds. During
 * this time, the app finishes the work left over from its start, so that it is not measured.
 */
const GLANCE = 2000;

export type Opening = {
  name: string;
  /** The tab on which the app starts, or a full address. */
  from: string;
  press: (page: Page) => Locator;
  /** The test id of an element that appears when the page is ready. */
  usable: string;
  /** Called when the app has started, just before the press. */
  beforePress?: () => void;
};

const tab = (name: string) => (page: Page) =>
  page.getByRole('tab', { name: new RegExp(`^${name}`) });
const button = (name: RegExp) => (page: Page) => page.getByRole('button', { name });

export const openings: Opening[] = [
  { name: 'Home', from: 'mobile', press: tab('Home'), usable: BILL_TILE },
  { name: 'Broadband', from: 'mobile', press: tab('Broadband'), usable: 'parental-controls' },
  { name: 'TV', from: 'mobile', press: tab('TV'), usable: 'tv-clickable-portfolio' },
  { name: 'Mobile', from: 'home', press: tab('Mobile'), usable: 'sim-data-dial-tile-0' },
  { name: 'VIP', from: 'mobile', press: tab('VIP'), usable: 'vip-vantor-hero-carousel' },
  { name: 'Smart Home', from: 'mobile', press: tab('Smart Home'), usable: 'smart-home-products' },
  { name: 'My devices', from: 'broadband', press: button(/My\sdevices/i), usable: 'device-card' },
  {
    name: 'The broadband package',
    from: 'broadband',
    press: button(/View your package/),
    usable: 'view-package',
  },
  {
    name: 'WiFi settings',
    from: 'broadband',
    press: button(/WiFi\s*settings/),
    usable: 'ssid-text-display',
  },
  {
    name: 'Device priority',
    from: 'broadband',
    press: button(/Device\spriority/),
    usable: 'device-prioritised-tile',
  },
  {
    name: 'A guide step',
    from: '/app/broadband/setup/hub',
    press: button(/Get started/),
    usable: 'contents-pack-continue-button',
  },
  {
    name: 'A product page',
    from: 'tv',
    press: (page) => page.getByTestId('tv-clickable-portfolio').getByText('Orvo Sports'),
    usable: 'rail-carousel-heading',
  },
  {
    name: 'A product page with its options',
    from: 'tv',
    press: (page) => page.getByTestId('tv-clickable-portfolio').getByText('Orvo Sports'),
    usable: 'product-options-header',
  },
  {
    name: 'The account',
    from: 'home',
    press: (page) => page.getByRole('link', { name: 'account' }),
    usable: 'my-account-full-name-text',
  },
  {
    name: 'Product settings',
    from: 'broadband',
    press: button(/Product\ssettings/i),
    usable: 'section-title',
  },
  {
    name: 'A content page',
    from: 'home',
    press: button(/Show me around/),
    usable: 'cms-simple-grid-content',
  },
];

/**
 * The test ids of the first words below each tab's header, and of the last section in its first
 * screenful.
 */
export const tabMoments: Record<string, [firstWords: string, firstScreenful: string]> = {
  Home: ['greeting-message', 'home-hero-carousel'],
  TV: ['tv-hero-carousel', 'tv-clickable-portfolio'],
  Broadband: ['prioritisation-banner', 'service-checker-tile'],
  Mobile: ['mobile-upsell-hero', 'mobile-device-carousel'],
  VIP: ['vip-vantor-hero-carousel', 'recurring-rewards-carousel'],
  'Smart Home': ['hero-slide-body', 'smart-home-products'],
};

const salesPage = { from: 'mobile', press: tab('Broadband'), usable: 'broadband-prospect-heading' };

/** Pages that only customers without broadband see. */
export const openingsOfProspects: Record<'Jamie' | 'Cian', Opening[]> = {
  Jamie: [
    {
      name: 'The TV sales page',
      from: 'mobile',
      press: tab('TV'),
      usable: 'tv-prospect-hero-left',
    },
    {
      name: 'The Smart Home sales page',
      from: 'mobile',
      press: tab('Smart Home'),
      usable: 'smart-home-carousel-heading',
    },
    { name: 'The British broadband sales page', ...salesPage },
    {
      name: 'Full Fibre',
      from: 'broadband',
      press: button(/What is Full Fibre/),
      usable: 'full-fibre-difference-media',
    },
  ],
  Cian: [{ name: 'The Irish broadband sales page', ...salesPage }],
};

/**
 * Starts the app and opens a page. For each of the test ids, returns the milliseconds from the press
 * to the first frame that contains it, on a processor that is slower by the factor `slowdown`.
 */
export async function timeMoments(
  page: Page,
  { from, press, beforePress }: Pick<Opening, 'from' | 'press' | 'beforePress'>,
  testIDs: readonly string[],
  slowdown = 1,
) {
  await page.goto(from.startsWith('/') ? from : `/app/tab/${from}`);
  // The help tile loads last in the Mobile tab.
  if (from === 'mobile') await page.getByTestId('mobile-help-tile').waitFor();
  await press(page).scrollIntoViewIfNeeded();
  await page.waitForTimeout(GLANCE);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });

  const painted = await page.evaluateHandle((testIDs) => {
    let start = 0;
    addEventListener('mousedown', ({ timeStamp }) => (start = timeStamp), true);
    const moments = testIDs.map((testID) => {
      const selector = `[data-testid="${testID}"]`;
      if (document.querySelector(selector)) throw new Error(`${testID} is there before the press`);
      return new Promise<number>((resolve) => {
        new MutationObserver((_, observer) => {
          if (!document.querySelector(selector)) return;
          observer.disconnect();
          // This task runs right after the frame. A timer could also wait for the app's next renders.
          requestAnimationFrame(() =>
            scheduler.postTask(() => resolve(performance.now() - start), {
              priority: 'user-blocking',
            }),
          );
        }).observe(document.body, { childList: true, subtree: true });
      });
    });
    return { milliseconds: Promise.all(moments) };
  }, testIDs);
  beforePress?.();
  await press(page).click();
  return painted.evaluate((opening) => opening.milliseconds);
}

/** Returns the milliseconds until the page is ready. */
export async function timeOpening(page: Page, opening: Opening) {
  const [milliseconds = Number.NaN] = await timeMoments(page, opening, [opening.usable]);
  return milliseconds;
}

/** Opens every page once, so that its responses are stored. */
export async function storeAnswers(customer: BrowserContext, pages = openings) {
  const page = await customer.newPage();
  for (const opening of pages) {
    await timeOpening(page, opening);
    // Wait for late responses. The app stores them when the page is left.
    await page.waitForTimeout(2000);
  }
  await page.goto('about:blank');
  await page.close();
}

export const forgetAnswers = (page: Page) =>
  page.addInitScript(() => localStorage.removeItem('KOVA_OFFLINE_CACHE'));
