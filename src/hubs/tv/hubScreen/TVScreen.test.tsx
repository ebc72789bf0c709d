import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fetchFirebase } from 'config/remote';
import { useVendraCatalogueQuery } from 'core/operations/portfolio/catalogue.generated';
import { toggleLabsPreference } from 'core/store/labsPreferencesSlice';
import { TaskListId } from 'core/store/uiSlice';
import { CAN_ACCESS_KOVA_TV_SCREEN } from 'helpers/permissions';
import { ScreenNames } from 'helpers/screens';
import { changeAppState } from 'platform/appState/memory';
import { reportNetworkState } from 'platform/network/memory';
import { remoteValues } from 'platform/remoteConfig/memory';
import type { ComponentProps } from 'react';
import Toast from 'react-native-toast-message';
import { formatTilesWithPrefix } from 'telemetry/analytics/tiles';
import { Personalised } from 'testing/Personalised';
import { allowSite, playWebPage } from 'testing/playWebPage';
import { refetchAll } from 'testing/refetchAll';
import { renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../../stand-in/createStandIn';
import type { Fault } from '../../../../stand-in/faults';
import { addToBasket, removeFromBasket } from '../../../../stand-in/shop/basket';
import { TVScreen } from './TVScreen';

beforeEach(() => {
  allowSite();
  Object.assign(remoteValues, {
    feature_flag_native_vendra_journey: true,
    feature_flag_tv_prospect_native: true,
    feature_flag_show_top_content_hero: true,
    feature_flag_enable_clickable_portfolio_items: true,
  });
});

type Day = {
  fault?: [service: string, Fault];
  answers?: ComponentProps<typeof Personalised>['answers'];
};

function openTab(as: string, { fault, answers = {} }: Day = {}) {
  const standIn = createStandIn();
  if (fault) standIn.faults.set(...fault);
  const reports: string[][] = [];
  const app = renderInApp(
    <Personalised answers={answers}>
      <TVScreen />
    </Personalised>,
    {
      as,
      standIn,
      user: {
        additionalPermissions: [{ id: CAN_ACCESS_KOVA_TV_SCREEN, authorised: true }],
        consents: { 'adobe-target': true },
      },
      routes: [{ name: ScreenNames.WEB_VIEW_MODAL }],
      spies: {
        trackHub: (_hub, name, data) =>
          void reports.push(Object.values(formatTilesWithPrefix(name, data?.tiles))),
      },
    },
  );
  function leaveAndReturn() {
    act(() => app.navigation.navigate(ScreenNames.WEB_VIEW_MODAL));
    act(() => app.navigation.goBack());
  }
  return { ...app, reports, leaveAndReturn };
}

const fails = (service: string, when: string): Day => ({
  fault: [service, { when, status: 500, times: 1 }],
});

test('the native hub reports the tiles of all sections once for each visit', async () => {
  const answers = { vendraTasklistEntrypoint: TaskListId.TRIPLE_PLAY_ONBOARDING };
  const { reports, leaveAndReturn } = openTab('amara', { answers });
  await waitFor(() => expect(reports).toHaveLength(1));
  expect(reports[0]).toEqual(
    expect.arrayContaining([
      'main-vendra-native:tv-screen-hero-carousel:p1:a-winter-of-sport',
      'main-vendra-native:customer-guidance-tp-onboarding:p1:complete-setup',
      'main-vendra-native:your-products:p2:orvo-sports',
      expect.stringMatching(/^main-vendra-native:nba-vendra:p1:/),
    ]),
  );
  leaveAndReturn();
  expect(reports).toEqual([reports[0], reports[0]]);
});

test('the satellite hub reports its hero, packages and hardware', async () => {
  const { reports } = openTab('gwen');
  await waitFor(() => expect(reports).toHaveLength(1));
  expect(reports[0]).toEqual([
    'main:hero:tv_default:a-winter-of-sport',
    'main:your-packages:p1:product-tile-TV_ORVO_SOVREL',
    'main:your-packages:p2:product-tile-TV_KIDS',
    'main:your-packages:p3:product-tile-SP_COMP_ALL',
    'main:your-packages:p4:zuviz3.tv.changeMyPackage',
    'main:your-hardware:p1:product-tile-STB_IPBOX_INSTALLED',
  ]);
});

test('the sales page is reported once both content pages have loaded', async () => {
  const { reports } = openTab('owen', { fault: ['content', { when: 'discovery', delay: 1000 }] });
  await waitFor(() => expect(reports).toHaveLength(1));
  expect(reports[0]).toContain('main-prospect:now-trending:p2:reef-diaries');
  expect(reports[0]).toContain('main-prospect:additional-content-cards:p4:ultra-hd');
});

test('the sales page appears even if one of its pages refers to an unpublished pod', async () => {
  const pods = { data: [{ type: 'pod', id: 'draft' }] };
  const body = { data: [{ attributes: { key: 'discovery.homepage' }, relationships: { pods } }] };
  const { reports } = openTab('owen', {
    fault: ['content', { when: 'discovery.homepage', status: 200, body }],
  });
  await waitFor(() => expect(reports).toHaveLength(1));
  expect(await screen.findByText('Always included')).toBeTruthy();
});

test('the open hub follows the settings for the customer’s products', async () => {
  openTab('amara');
  const product = 'portfolio-item-TV_ORVO_SOVREL';
  await screen.findByTestId(`clickable-${product}`);
  expect(screen.queryByText('£31.00 a month')).toBeNull();

  Object.assign(remoteValues, {
    feature_flag_enable_clickable_portfolio_items: false,
    feature_flag_vantor_portfolio_subcopy: true,
  });
  await act(fetchFirebase);
  expect(screen.getByText('£31.00 a month')).toBeOnTheScreen();
  expect(screen.queryByTestId(`clickable-${product}`)).toBeNull();

  remoteValues.feature_flag_enable_product_description_page_navigation = true;
  await act(fetchFirebase);
  expect(screen.getByTestId('clickable-portfolio-item-SP_COMP_ALL')).toBeOnTheScreen();
});

describe('while the native hub is switched off', () => {
  beforeEach(() => {
    remoteValues.feature_flag_native_vendra_journey = false;
  });

  test('Irish customers see the web shop without contracts', async () => {
    openTab('niamh');
    const { getFrame } = await playWebPage();
    expect(getFrame().uri).toMatch(/\/myorvo\/tv\?forcedFeatures=contracts(:|%3A)false/);
  });

  test('an order in the web shop is not lost if the native hub is switched on meanwhile', async () => {
    openTab('amara');
    const { getFrame } = await playWebPage();
    const { uri } = getFrame();
    remoteValues.feature_flag_native_vendra_journey = true;
    await act(fetchFirebase);
    expect(getFrame().uri).toBe(uri);
    expect(screen.queryByText('Your Products')).toBeNull();
  });

  test('customers who use the native hub as a labs feature keep it until they switch it off', async () => {
    const { store } = openTab('rhys');
    await screen.findByText('Your Products');
    act(() => void store.dispatch(toggleLabsPreference('native-vendra')));
    expect((await playWebPage()).getFrame().uri).toContain('/myorvo/tv');
  });
});

test.each([
  ['amara', 'tv-screen-vendra-native'],
  ['gwen', 'tv-screen'],
  ['euan', 'lumira-embedded-web-view'],
])('as %s, who sees the "%s", the tab confirms an order once', async (as, hub) => {
  const show = jest.spyOn(Toast, 'show');
  const { navigation } = openTab(as);
  await screen.findByTestId(hub);
  await act(async () => navigation.setParams({ sendSuccessNotification: true }));
  expect(show.mock.calls).toMatchObject([[{ text1: 'Package changes confirmed' }]]);
  expect(navigation.getCurrentRoute()?.params).toEqual({ sendSuccessNotification: false });
});

const partialProfile: Fault = {
  when: 'query UserProfile',
  status: 200,
  body: { data: { me: { portfolio: null }, identity: null }, errors: [{ message: 'Down' }] },
};

test('a partial response to a profile refetch does not bring up the sales page', async () => {
  const { standIn, queryClient } = openTab('amara');
  await screen.findByText('Your Products');
  standIn.faults.set('gateway', partialProfile);
  await refetchAll(queryClient);
  expect(screen.getByText('Your Products')).toBeTruthy();
  // The cached profile must be correct too, because it is used by screens that open later and at
  // the next start of the app.
  const portfolio = { tv: true };
  expect(queryClient.getQueryData(['UserProfile', {}])).toMatchObject({ me: { portfolio } });
});

test('products that failed to load offline appear when the network returns', async () => {
  const report = (isConnected: boolean) =>
    act(() => {
      reportNetworkState({ type: 'wifi', isConnected, isInternetReachable: null });
      onlineManager.setOnline(isConnected);
    });
  const { store } = openTab('amara', fails('gateway', 'UserPortfolioProducts'));
  await screen.findByText('Try again');
  expect(store.getState().portfolio.portfolio.status).toBe('rejected');
  report(false);
  expect(screen.getByTestId('offline-warning')).toBeTruthy();
  report(true);
  expect(await screen.findByText('Your Products')).toBeTruthy();
});

test.each([
  ['profile', fails('gateway', 'query UserProfile')],
  ['partial profile', { fault: ['gateway', partialProfile] } satisfies Day],
  ['portfolio', fails('gateway', 'UserPortfolioProducts')],
  [
    'page of the hub',
    { fault: ['content', { when: 'my-orvo-tv.home', status: 500 }] } satisfies Day,
  ],
  ['page of the tab', fails('content', 'zuviz3.tv&')],
])('a failed %s shows an error with a button that retries', async (_, day) => {
  const { standIn } = openTab('amara', day);
  const retry = await screen.findByText('Try again');
  standIn.faults.clear();
  fireEvent.press(retry);
  expect(await screen.findByText('Your Products')).toBeTruthy();
});

const productsKey = ['UserPortfolioProducts', { productType: 'TV' }];

test('a failed refetch keeps the products, and the next visit shows a new purchase', async () => {
  const { standIn, queryClient, leaveAndReturn } = openTab('amara');
  await screen.findByText('Your Products');
  standIn.faults.set('gateway', { when: 'UserPortfolioProducts', status: 500, times: 1 });
  await refetchAll(queryClient);
  expect(screen.getByTestId('portfolio-item-TV_KIDS')).toBeTruthy();

  const products = standIn.personas.find('amara')?.me.portfolio?.products;
  products?.push({ ...products[0], reference: 'UHD', suid: 'UHD' });
  standIn.faults.set('content', { when: 'UHD', delay: 1000 });
  leaveAndReturn();
  await waitFor(() => expect(queryClient.getQueryState(productsKey)?.status).toBe('success'));
  // The name of the new product is still loading.
  expect(screen.getByTestId('portfolio-item-TV_KIDS')).toBeTruthy();
  expect(await screen.findByTestId('portfolio-item-UHD')).toBeTruthy();
});

test('the basket button disappears if the basket expires while the app is in the background', async () => {
  const { persona } = openTab('amara');
  addToBasket(persona, 'MOV_COMP', 'P24M');
  await screen.findByText('View Basket');

  act(() => changeAppState(false));
  removeFromBasket(persona, 'MOV_COMP');
  act(() => changeAppState(true));
  await waitFor(() => expect(screen.queryByText('View Basket')).not.toBeOnTheScreen());
});

test.each([
  ['amara', 'content', 'product_variant', 'Bills and help', 'Your Products'],
  ['gwen', 'gateway', 'UserBills', 'Product Settings', 'Your package'],
  ['gwen', 'content', '/package', 'Product Settings', 'Orvo Kids'],
])(
  'as %s, after the %s request for %s failed, shows "%s" at once and "%s" at the next visit',
  async (as, service, when, kept, missing) => {
    const { leaveAndReturn } = openTab(as, fails(service, when));
    await screen.findByText(kept);
    expect(screen.queryByText(missing)).toBeNull();
    leaveAndReturn();
    expect(await screen.findByText(missing)).toBeTruthy();
  },
);

test.each([
  ['amara', 'RECOMMENDATIONS', 'main-vendra-native:your-products:p2:orvo-sports'],
  ['gwen', 'UserBills', 'main:hero:tv_default:a-winter-of-sport'],
])(
  'as %s, reports the visit although the response to %s does not arrive',
  async (as, when, tile) => {
    const { reports } = openTab(as, { fault: ['gateway', { when, delay: 20_000 }] });
    await waitFor(() => expect(reports[0]).toContain(tile), { timeout: 15_000 });
  },
  20_000,
);

test('a tab without its content page refetches it at the next visit', async () => {
  const { queryClient, leaveAndReturn } = openTab('gwen', fails('content', 'zuviz3.tv&'));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(screen.queryByTestId('tv-screen')).toBeNull();
  leaveAndReturn();
  expect(await screen.findByText('Your package')).toBeTruthy();
});

test.each([
  ['amara', 'Your Products'],
  ['gwen', 'Your package'],
])(
  'as %s, keeps showing the hub when every refetch fails and the network is gone',
  async (as, heading) => {
    const { standIn, queryClient } = openTab(as);
    await screen.findByText(heading);
    for (const service of ['gateway', 'content']) standIn.faults.set(service, { status: 500 });
    await refetchAll(queryClient);
    act(() => reportNetworkState({ type: 'none', isConnected: false, isInternetReachable: false }));
    expect(screen.getByText(heading)).toBeTruthy();
  },
);

test.each([
  ['gwen', 'gateway', 'UserBills', 'Product Settings', 'Your package'],
  ['gwen', 'content', 'upgrade-default', 'Your package', 'More for you'],
  ['carys', 'gateway', 'Personalisations', 'Your Products', 'The Last Keeper'],
])(
  'as %s, when the %s request for %s fails, shows "%s" without "%s"',
  async (as, service, when, kept, lost) => {
    openTab(as, {
      fault: [service, { when, status: 500 }],
      answers: { tvOffers: '["gbr:upgrade-default"]' },
    });
    await screen.findByText(kept);
    expect(screen.queryByText(lost)).toBeNull();
  },
);

test('the first puck opens its own section in the web shop', async () => {
  const { unhandledActions } = openTab('rhys');
  fireEvent.press(await screen.findByText('Your main puck'));
  expect(JSON.stringify(unhandledActions)).toMatch(
    /myorvo\/tv\/home-setup\?scrollRef=MULTISCREEN_PUCK(:|%3A)PRIMARY/,
  );
});

test('once the last offer of the selected kind has been bought, all other offers are shown', async () => {
  remoteValues.feature_flag_show_netflix_and_product_carousel = true;
  const { queryClient } = openTab('amara');
  const queryKey = useVendraCatalogueQuery.getKey({ catalogueName: 'vendra-tv-sellable' });
  const sell = (...references: string[]) => {
    const products = references.map((reference) => ({ reference }));
    act(() => void queryClient.setQueryData(queryKey, { sales: { catalogue: { products } } }));
  };
  await screen.findByText('Your Products');
  sell('MOV_COMP', 'UHD');
  fireEvent.press(await screen.findByTestId('chip-Set-up'));
  expect(screen.queryByText('Orvo Cinema')).toBeNull();
  sell('MOV_COMP');
  expect(await screen.findByText('Orvo Cinema')).toBeTruthy();
});
