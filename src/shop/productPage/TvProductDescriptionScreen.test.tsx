import { StackActions } from '@react-navigation/native';
import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { CatalogueProduct } from 'core/gateway/schema';
import { selectProductVariantContentKeys } from 'core/portfolio/selectors';
import { clearSessionContexts } from 'core/store/userSlice';
import { ScreenNames } from 'helpers/screens';
import { shownAlerts } from 'platform/alert/memory';
import { stored } from 'platform/storage/memory';
import { answerAlert } from 'testing/answerAlert';
import { type Options, renderInApp } from 'testing/renderInApp';
import { takeAnnouncements } from 'testing/takeAnnouncements';
import { createStandIn } from '../../../stand-in/createStandIn';
import type { Fault } from '../../../stand-in/faults';
import { streamingTv } from '../../../stand-in/personas/products';
import {
  addToBasket,
  placeOrder,
  readBasket,
  removeFromBasket,
} from '../../../stand-in/shop/basket';
import * as catalogue from '../../../stand-in/shop/catalogue';
import { findProduct, type TvProduct } from '../../../stand-in/shop/range';
import { TvProductDescriptionScreen } from './TvProductDescriptionScreen';

jest.mock('helpers/logError');

const name = ScreenNames.TV_PRODUCT_DESCRIPTION_SCREEN;

function open(reference: string, options: Options = {}) {
  const routes = [
    { name, component: TvProductDescriptionScreen },
    { name: ScreenNames.WEB_VIEW_SCREEN },
  ];
  const app = renderInApp(null, { routes, opens: { name, params: { reference } }, ...options });
  const basket = () => readBasket(app.persona).map(({ reference, months }) => [reference, months]);
  return { ...app, basket };
}

const button = (text: string) => screen.findByRole('button', { name: text });
/** Screen readers cannot reach the button during an update. */
const basketButton = () =>
  screen.getByTestId('update-basket-button', { includeHiddenElements: true });
const press = async (text: string) => fireEvent.press(await button(text));
/** Soon after an update, the app asks whether the press was meant. */
const removeAtOnce = async () => {
  await press('Remove from basket');
  answerAlert('Remove from basket');
};
const choose = async (term: RegExp) =>
  fireEvent.press(await screen.findByRole('radio', { name: term }));
const pause = (milliseconds: number) =>
  act(() => new Promise((resolve) => setTimeout(resolve, milliseconds)));

/** Changes each option that the catalogue returns. */
function changeOptions(change: (option: CatalogueProduct) => Partial<CatalogueProduct>) {
  const { listCatalogue } = catalogue;
  jest
    .spyOn(catalogue, 'listCatalogue')
    .mockImplementation((...query) =>
      listCatalogue(...query).map((option) => ({ ...option, ...change(option) })),
    );
}

/** Changes a text in each response that contains the basket. */
function replaceInBasket(text: string, replacement: string) {
  const standIn = createStandIn();
  const { respond } = standIn;
  standIn.respond = async (request) => {
    const isBasket = (await request.clone().text()).includes('FetchBasket');
    const response = await respond(request);
    return isBasket ? new Response((await response.text()).replace(text, replacement)) : response;
  };
  return standIn;
}

const withError = (sales: object) => ({ data: { sales }, errors: [{ message: 'Down' }] });

const refuse = (...path: string[]): Fault => {
  const errors = [{ path, extensions: { code: 'FORBIDDEN' } }];
  return { status: 200, body: { data: { sales: { updateBasket: null } }, errors } };
};

const irishSports = 'SP_COMP_ALL_ROI';
async function openSingleOption() {
  const app = open(irishSports, { as: 'niamh' });
  await button('Add to basket');
  return app;
}

afterEach(() => {
  stored.clear();
  shownAlerts.length = 0;
  jest.useRealTimers();
  jest.restoreAllMocks();
  onlineManager.setOnline(true);
});

test('adds, changes and removes an option, and tracks each update', async () => {
  const told: unknown[] = [];
  const trackScreen = jest.fn();
  const { basket } = open('MOV_COMP', {
    spies: {
      trackScreen,
      trackModifyBasket: (extra) => told.push(extra['&&events']),
      trackBasket: (type) => told.push(type),
      trackAepBasket: (type) => told.push(type),
    },
  });
  await press('Add to basket');
  const error = 'Please select an option';
  expect(screen.getByText(error)).toBeTruthy();
  expect(takeAnnouncements()).toContain(error);

  await choose(/^12 month contract £9.50 a month for 12 months Select this option$/);
  await press('Add to basket');
  await button('View Basket');
  await choose(/^24 month/);
  await press('Update basket');
  await waitFor(() => expect(told).toHaveLength(6));
  expect(basket()).toEqual([['MOV_COMP', 24]]);

  await removeAtOnce();
  await waitFor(() => expect(told).toHaveLength(9));
  expect(screen.queryByText('View Basket')).toBeNull();
  expect(screen.getByRole('radio', { checked: true, name: /^24 month/ })).toBeTruthy();
  expect(told).toEqual([
    ...['scAdd', 'basket.create', 'quote_create'],
    ...['scAdd', 'basket.add', 'quote_update'],
    ...['scRemove', 'basket.remove', 'quote_update'],
  ]);
  expect(trackScreen.mock.calls).toEqual([['picked-out-for-you-MOV_COMP']]);
});

test('screen readers on phones also read the previous price and the terms of an option', async () => {
  open('MOV_COMP');
  const option = await screen.findByRole('radio', { name: /^12 month/ });
  await waitFor(() =>
    expect(option).toHaveProp('accessibilityHint', 'Was £13. Prices may rise each April.'),
  );
});

test.each([
  ['null', undefined],
  ['that it was not found', [{ path: ['sales', 'basket'], cause: { errorCodes: [404] } }]],
])('adds the first product if the gateway returns %s for an empty basket', async (_, errors) => {
  const { standIn, basket } = await openSingleOption();
  const body = { data: { sales: { basket: null } }, errors };
  standIn.faults.set('gateway', { when: 'FetchBasket', status: 200, body });
  await press('Add to basket');
  await waitFor(() => expect(basket()).toHaveLength(1));
});

describe('adds a product once', () => {
  test('if the button is pressed repeatedly during and just after a slow update', async () => {
    const { standIn, basket } = await openSingleOption();
    standIn.faults.set('gateway', { when: 'UpdateBasket', delay: 700 });
    const hammer = () => fireEvent.press(basketButton());
    jest.useFakeTimers();
    for (let passed = 0; passed < 1100; passed += 50) {
      hammer();
      hammer();
      await act(() => jest.advanceTimersByTimeAsync(50));
    }
    expect(screen.getByText('Remove from basket')).toBeTruthy();
    expect(basket()).toHaveLength(1);
  });

  test('if the catalogue fails after the update', async () => {
    const standIn = createStandIn();
    const { respond } = standIn;
    standIn.respond = async (request) => {
      if ((await request.clone().text()).includes('UpdateBasket')) {
        standIn.faults.set('gateway', { when: 'catalogueProducts', status: 503 });
      }
      return respond(request);
    };
    open(irishSports, { as: 'niamh', standIn });
    await press('Add to basket');
    await button('View Basket');
    expect(screen.getByText('Remove from basket')).toBeTruthy();
  });

  test('if the response is lost', async () => {
    const { standIn, basket } = await openSingleOption();
    standIn.faults.set('gateway', { when: 'UpdateBasket', dropAnswer: true });
    await press('Add to basket');
    await button('Remove from basket');
    expect(screen.queryByTestId('update-basket-error')).toBeNull();
    expect(basket()).toHaveLength(1);
  });

  test('if the response is lost, and the basket writes "P1Y" instead of "P12M"', async () => {
    const standIn = replaceInBasket('P12M', 'P1Y');
    standIn.faults.set('gateway', { when: 'UpdateBasket', dropAnswer: true });
    const { basket } = open('MOV_COMP', { standIn });
    await choose(/^12 month/);
    await press('Add to basket');
    await button('Remove from basket');
    expect(basket()).toHaveLength(1);
  });

  test('if it has since been added, and only the catalogue shows with which contract', async () => {
    const { persona, basket } = open('MOV_COMP', { standIn: replaceInBasket('P12M', 'ANNUAL') });
    await choose(/^12 month/);
    addToBasket(persona, 'MOV_COMP', 'P12M');
    await press('Add to basket');
    await button('Remove from basket');
    expect(basket()).toHaveLength(1);
  });

  test.each<[string, Fault]>([
    ['fail', { status: 503 }],
    ['return errors', { status: 200, body: { data: { sales: { basket: {} } }, errors: [] } }],
    ['never respond', { delay: 600_000 }],
  ])('if the response is lost, and the catalogue and basket %s', async (_, outage) => {
    const standIn = createStandIn();
    const { respond } = standIn;
    standIn.faults.set('gateway', { when: 'UpdateBasket', dropAnswer: true });
    standIn.respond = (request) =>
      respond(request).catch((lost) => {
        standIn.faults.set('gateway', { ...outage, when: 'query ' });
        throw lost;
      });
    const { basket } = open(irishSports, { as: 'niamh', standIn });
    await button('Add to basket');

    jest.useFakeTimers();
    for (const wait of [25_000, 61_000]) {
      await press('Add to basket');
      await act(() => jest.advanceTimersByTimeAsync(wait));
      expect(screen.getByTestId('update-basket-error')).toBeTruthy();
      expect(basket()).toHaveLength(1);
    }

    standIn.faults.clear();
    await press('Add to basket');
    await button('Remove from basket');
    expect(screen.queryByTestId('update-basket-error')).toBeNull();
    expect(basket()).toHaveLength(1);
  });

  test.each<[string, Fault]>([
    ['the connection was lost', { drop: true }],
    ['the gateway reported an error', { status: 200, body: withError({ updateBasket: null }) }],
    ['the gateway refused to return its result', refuse('sales', 'updateBasket', 'success')],
  ])('if the update takes effect only after %s', async (_, fault) => {
    const { standIn, persona, basket } = await openSingleOption();
    standIn.faults.set('gateway', { ...fault, when: 'UpdateBasket', times: 1 });
    await press('Add to basket');
    await screen.findByLabelText('Checking your basket');
    addToBasket(persona, irishSports);
    await button('Remove from basket');
    expect(basket()).toHaveLength(1);
  });

  test('if it has since been added in another window', async () => {
    const { persona, basket } = await openSingleOption();
    addToBasket(persona, irishSports);
    await press('Add to basket');
    await button('Remove from basket');
    expect(basket()).toHaveLength(1);
  });

  test.each<[string, object | null]>([
    ['an item of the basket', { monthlyItems: { items: [null] } }],
    ['the basket', null],
  ])('if %s cannot be read and the catalogue is stale', async (_, unread) => {
    const body = withError({ basket: unread });
    changeOptions(() => ({ inBasket: false, addable: true }));
    const { standIn, persona, basket } = await openSingleOption();
    addToBasket(persona, irishSports);
    standIn.faults.set('gateway', { when: 'FetchBasket', status: 200, body });
    jest.useFakeTimers();
    await press('Add to basket');
    await screen.findByTestId('update-basket-error');
    expect(screen.getByText('View Basket')).toBeTruthy();

    standIn.faults.clear();
    await act(() => jest.advanceTimersByTimeAsync(15_000));
    await button('Remove from basket');
    expect(basket()).toHaveLength(1);
  });

  test('if the result of another update is being checked', async () => {
    const standIn = createStandIn();
    const slow = { when: 'FetchBasket', delay: 1500 };
    const lost = { when: 'UpdateBasket', drop: true, times: 1, next: slow };
    // The first update starts without a basket.
    standIn.faults.set('gateway', { ...slow, delay: 600_000, times: 1, next: lost });
    const { navigation, persona, queryClient, basket } = open('ZELT_MOV_COMP', {
      as: 'carys',
      standIn,
    });
    await choose(/^24 month/);
    jest.useFakeTimers();
    await press('Add to basket');
    await screen.findByLabelText('Checking your basket');
    act(() => navigation.dispatch(StackActions.push(name, { reference: 'ZELT_SP_COMP_ALL' })));
    await choose(/^18 month/);

    // The next check begins while this press is fetching the basket.
    await waitFor(() => expect(queryClient.isFetching()).toBe(0), { timeout: 5000 });
    addToBasket(persona, 'ZELT_SP_COMP_ALL', 'P18M');
    await press('Add to basket');
    await act(() => jest.advanceTimersByTimeAsync(25_000));
    await button('Remove from basket');
    expect(basket()).toEqual([['ZELT_SP_COMP_ALL', 18]]);
  });

  test('if the response to the first request for the basket is late', async () => {
    const standIn = createStandIn();
    const { respond } = standIn;
    const held: (() => void)[] = [];
    standIn.respond = async (request) => {
      const isFirst = held.length === 0 && (await request.clone().text()).includes('FetchBasket');
      const response = await respond(request);
      if (isFirst) await new Promise<void>((release) => held.push(release));
      return response;
    };
    const { persona, basket } = open(irishSports, { as: 'niamh', standIn });
    await button('Add to basket');
    await waitFor(() => expect(held).toHaveLength(1));
    addToBasket(persona, irishSports);
    await press('Add to basket');
    held[0]?.();
    await button('Remove from basket');
    expect(basket()).toHaveLength(1);
  });

  test('if the response does not say whether it was added', async () => {
    const standIn = createStandIn();
    const { respond } = standIn;
    standIn.respond = async (request) => {
      const isUpdate = (await request.clone().text()).includes('UpdateBasket');
      const response = await respond(request);
      return isUpdate ? Response.json({ data: { sales: { updateBasket: null } } }) : response;
    };
    const { basket } = open(irishSports, { as: 'niamh', standIn });
    await press('Add to basket');
    await button('Remove from basket');
    expect(screen.queryByTestId('update-basket-error')).toBeNull();
    expect(basket()).toHaveLength(1);
  });

  test('if it was added in the web shop and the catalogue is slow', async () => {
    const { standIn, navigation, persona } = await openSingleOption();
    act(() => navigation.dispatch(StackActions.push(ScreenNames.WEB_VIEW_SCREEN)));
    addToBasket(persona, irishSports);
    standIn.faults.set('gateway', { when: 'catalogueProducts', delay: 600_000 });
    act(() => navigation.goBack());
    await button('Remove from basket');
  });

  test('if a second window is opened during the update', async () => {
    const { standIn, basket } = await openSingleOption();
    standIn.faults.set('gateway', { when: 'UpdateBasket', delay: 2000, times: 1 });
    await press('Add to basket');
    await pause(500);
    open(irishSports, { as: 'niamh', standIn });
    await screen.findByLabelText('Checking your basket');
    await button('Remove from basket');
    expect(basket()).toHaveLength(1);
  });

  test('if its page is reopened during the update', async () => {
    const { standIn, navigation, basket } = await openSingleOption();
    standIn.faults.set('gateway', { when: 'UpdateBasket', delay: 2000, times: 1 });
    jest.useFakeTimers();
    await press('Add to basket');
    act(() => navigation.dispatch(StackActions.replace(name, { reference: irishSports })));
    await act(() => jest.advanceTimersByTimeAsync(1000));
    fireEvent.press(basketButton());
    await act(() => jest.advanceTimersByTimeAsync(2000));

    await button('Remove from basket');
    expect(basket()).toHaveLength(1);
  });
});

test.each([
  ['is higher', { monthly: 2500 }, 'Was €27, now €25 a month for 6 months'],
  [
    'ends earlier',
    { discount: { from: 2700, months: 3 } },
    'Was €27, now €22 a month for 3 months',
  ],
])('adds nothing if the price now %s, and shows the new offer first', async (_, change, label) => {
  const { basket, standIn, store } = await openSingleOption();
  const [offer] = findProduct(irishSports)?.irishOptions ?? [];
  for (const [field, value] of Object.entries(change)) {
    if (offer) jest.replaceProperty(offer, field as 'monthly', value);
  }
  await press('Add to basket');
  await screen.findByText('The price has just changed. Take a look before you add it.');
  expect(screen.getByLabelText(label)).toBeTruthy();
  expect(basket()).toEqual([]);

  // The message must not stay if the next press fails for a different reason.
  standIn.faults.set('gateway', { status: 503 });
  act(() => void store.dispatch(clearSessionContexts()));
  await press('Add to basket');
  await screen.findByText('Something went wrong. Please try again.');

  standIn.faults.clear();
  await press('Add to basket');
  await button('Remove from basket');
});

test('shows the current price each time the customer returns to the page', async () => {
  const { navigation, queryClient } = await openSingleOption();
  queryClient.setQueryDefaults(['catalogueProducts'], { staleTime: Infinity });
  act(() => navigation.dispatch(StackActions.push(ScreenNames.WEB_VIEW_SCREEN)));
  const [offer] = findProduct(irishSports)?.irishOptions ?? [];
  if (offer) jest.replaceProperty(offer, 'monthly', 2500);
  act(() => navigation.goBack());
  await screen.findByLabelText('Was €27, now €25 a month for 6 months');
});

test('adds nothing if the chosen offer has ended, and says so', async () => {
  const { basket } = open('ZELT_UHD', { as: 'carys' });
  await choose(/^Trial/);
  const product = findProduct('ZELT_UHD');
  if (product) jest.replaceProperty(product, 'options', product.options.slice(0, 1));
  await press('Add to basket');
  await screen.findByTestId('single-product-option');
  expect(await screen.findByText(/^That offer has just ended./)).toBeTruthy();
  expect(basket()).toEqual([]);
});

test('adds nothing if the customer has bought the product since, even if it still has a price', async () => {
  const { basket } = await openSingleOption();
  changeOptions(() => ({ owned: true }));
  await press('Add to basket');
  await waitFor(() => expect(screen.queryByTestId('update-basket-button')).not.toBeOnTheScreen());
  expect(basket()).toEqual([]);
});

test.each([false, true])(
  'an option without a monthly price does not prevent the sale of the others (in the basket: %p)',
  async (isInBasket) => {
    changeOptions(({ contract, cost }) =>
      contract?.duration === 'P24M' ? { cost: { ...cost, recurring: null } } : {},
    );
    const { basket, persona } = open('MOV_COMP');
    if (isInBasket) addToBasket(persona, 'MOV_COMP', 'P24M');
    await choose(/^12 month/);
    expect(screen.queryByRole('radio', { name: /^24 month/ })).toBeNull();
    await press('Add to basket');
    await button('Remove from basket');
    expect(basket()).toEqual([['MOV_COMP', 12]]);
  },
);

test('an option that is not sold to the customer stays hidden when another one is added', async () => {
  changeOptions(({ inBasket, contract }) => ({
    addable: !inBasket && !/24/.test(contract?.duration ?? ''),
  }));
  open('MOV_COMP');
  await choose(/^12 month/);
  await press('Add to basket');
  await button('Remove from basket');
  expect(screen.getAllByRole('radio')).toHaveLength(2);
});

test('a slow second press on "Add to basket" removes nothing without asking', async () => {
  const { basket } = await openSingleOption();
  await press('Add to basket');
  await button('Remove from basket');
  jest.useFakeTimers();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  await press('Remove from basket');
  expect(shownAlerts).toMatchObject([
    { title: 'We’ve just updated your basket. Change it again?' },
  ]);

  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(basket()).toHaveLength(1);
  await press('Remove from basket');
  await button('Add to basket');
  expect(shownAlerts).toHaveLength(1);
  expect(basket()).toEqual([]);
});

test('can be removed if only the basket shows that it was added', async () => {
  changeOptions(() => ({ inBasket: null }));
  const { basket } = await openSingleOption();
  await press('Add to basket');
  await button('Remove from basket');
  await removeAtOnce();
  await button('Add to basket');
  expect(basket()).toEqual([]);
});

test.each([
  [
    'an item of the basket cannot be read',
    withError({ basket: { monthlyItems: { items: [null] } } }),
  ],
  ['the basket is missing', { data: { sales: null } }],
])('does not assume that a product is gone, and removes it, if %s', async (_, body) => {
  const standIn = createStandIn();
  const niamh = standIn.personas.find('niamh');
  if (niamh) addToBasket(niamh, irishSports);
  const { basket } = open(irishSports, { as: 'niamh', standIn });
  await button('Remove from basket');
  standIn.faults.set('gateway', { when: 'FetchBasket', status: 200, body });
  await press('Remove from basket');
  await button('Add to basket');
  expect(screen.queryByTestId('update-basket-error')).toBeNull();
  expect(basket()).toEqual([]);
});

test('removes nothing without the sales session that the basket belongs to', async () => {
  const { standIn, store, basket } = await openSingleOption();
  await press('Add to basket');
  await button('Remove from basket');
  standIn.faults.set('gateway', { when: 'startJourney', status: 503 });
  act(() => void store.dispatch(clearSessionContexts()));
  await removeAtOnce();
  await screen.findByText('Something went wrong. Please try again.');
  expect(basket()).toHaveLength(1);
});

test('shows the price in the basket if the offer has since changed', async () => {
  const standIn = createStandIn();
  const niamh = standIn.personas.find('niamh');
  if (niamh) addToBasket(niamh, irishSports);
  const [offer] = findProduct(irishSports)?.irishOptions ?? [];
  if (offer) jest.replaceProperty(offer, 'monthly', 1900);
  open(irishSports, { as: 'niamh', standIn });
  await button('Remove from basket');
  expect(screen.getByLabelText('€22 a month')).toBeTruthy();
});

test('does not wait for a slow update of another product', async () => {
  const standIn = createStandIn();
  const { respond } = standIn;
  let finishSlowUpdate = () => {};
  const slowUpdate = new Promise<void>((resolve) => {
    finishSlowUpdate = resolve;
  });
  standIn.respond = async (request) => {
    if (/UpdateBasket.*ZELT_MOV_COMP/s.test(await request.clone().text())) await slowUpdate;
    return respond(request);
  };
  const { navigation, basket } = open('ZELT_MOV_COMP', { as: 'carys', standIn });
  await choose(/^24 month/);
  await press('Add to basket');
  act(() => navigation.dispatch(StackActions.replace(name, { reference: 'ZELT_SP_COMP_ALL' })));
  await choose(/^18 month/);
  await press('Add to basket');
  await waitFor(() => expect(basket()).toEqual([['ZELT_SP_COMP_ALL', 18]]));
  finishSlowUpdate();
  await waitFor(() => {
    expect(basket()).toEqual([
      ['ZELT_SP_COMP_ALL', 18],
      ['ZELT_MOV_COMP', 24],
    ]);
  });
});

test('adds two products that are chosen before the first response for the basket', async () => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { when: 'FetchBasket', delay: 2000 });
  const { navigation, basket } = open('ZELT_MOV_COMP', { as: 'carys', standIn });
  await choose(/^24 month/);
  await press('Add to basket');
  await pause(100);
  act(() => navigation.dispatch(StackActions.push(name, { reference: 'ZELT_SP_COMP_ALL' })));
  await choose(/^18 month/);
  await press('Add to basket');
  await waitFor(() => expect(basket()).toHaveLength(2), { timeout: 5000 });
});

test('adds, changes and removes an option while the one-off items cannot be read', async () => {
  const standIn = createStandIn();
  const { respond } = standIn;
  standIn.respond = async (request) => {
    const isBasket = (await request.clone().text()).includes('FetchBasket');
    const response = await respond(request);
    if (!isBasket) return response;
    const { data } = await response.json();
    data.sales.basket.oneOffItems = null;
    return Response.json({ data, errors: [{ path: ['sales', 'basket', 'oneOffItems'] }] });
  };
  const { basket } = open('MOV_COMP', { standIn });
  await choose(/^Monthly rolling/);
  await press('Add to basket');
  await button('Remove from basket');
  await choose(/^24 month/);
  await press('Update basket');
  await button('Remove from basket');
  expect(basket()).toEqual([['MOV_COMP', 24]]);
  await removeAtOnce();
  await button('Add to basket');
  expect(basket()).toEqual([]);
});

test('is still there offline, and without stored prices shows an error until it is online', async () => {
  const { standIn, navigation, queryClient } = await openSingleOption();
  standIn.faults.set('gateway', { drop: true });
  act(() => onlineManager.setOnline(false));
  const reopen = () =>
    act(() => navigation.dispatch(StackActions.replace(name, { reference: irishSports })));
  reopen();
  await button('Add to basket');
  queryClient.removeQueries({ queryKey: ['catalogueProducts'] });
  reopen();
  await button('Try again');

  standIn.faults.clear();
  act(() => onlineManager.setOnline(true));
  await button('Add to basket');
});

test.each([
  // The catalogue does not list products for another TV platform.
  ['amara', 'ZELT_UHD', []],
  ['jamie', 'MOV_COMP', [['picked-out-for-you-MOV_COMP']]],
])('shows %s that %s is not available', async (as, reference, reports) => {
  const trackScreen = jest.fn();
  open(reference, { as, spies: { trackScreen } });
  await screen.findByText('This isn’t available with your package.');
  expect(trackScreen.mock.calls).toEqual(reports);
  expect(screen.queryAllByTestId('heading-section')).toHaveLength(reports.length);
});

test.each<[string, Fault]>([
  [
    'that refuses it',
    { status: 200, body: { data: { sales: { updateBasket: { success: false } } } } },
  ],
  ['with errors only', { status: 200, body: { data: null, errors: [{ message: 'No' }] } }],
  ['that never arrives', { delay: 120_000 }],
])('after a response %s, keeps the selection and adds it on the next press', async (_, fault) => {
  const trackModifyBasket = jest.fn();
  const { standIn, basket } = open('MOV_COMP', { spies: { trackModifyBasket } });
  await choose(/^24 month/);
  standIn.faults.set('gateway', { ...fault, when: 'UpdateBasket', times: 1 });
  jest.useFakeTimers();
  await press('Add to basket');
  await act(() => jest.advanceTimersByTimeAsync(80_000));
  expect(screen.getByText('Something went wrong. Please try again.')).toBeTruthy();
  expect(trackModifyBasket).not.toHaveBeenCalled();

  await press('Add to basket');
  await button('View Basket');
  expect(basket()).toEqual([['MOV_COMP', 24]]);
});

test('reports at once that the gateway has refused an update', async () => {
  const { standIn } = await openSingleOption();
  standIn.faults.set('gateway', { ...refuse('sales', 'updateBasket'), when: 'UpdateBasket' });
  await press('Add to basket');
  await screen.findByText('Something went wrong. Please try again.');
});

const priced = { cost: { currency: 'EUR', recurring: { price: { main: 22 } } } };
const catalogueWith = (option: object, errors?: object[]): Fault => {
  const products = [{ reference: irishSports, contract: null, ...option }];
  const body = { data: { sales: { catalogue: { products } } }, errors };
  return { when: 'catalogueProducts', status: 200, body };
};

test.each<[string, string, Fault]>([
  ['catalogue', 'gateway', { when: 'catalogueProducts', status: 503 }],
  ['price', 'gateway', catalogueWith({ cost: null })],
  ['contract', 'gateway', catalogueWith(priced, [{ message: 'Down' }])],
  ['journey', 'gateway', { when: 'startJourney', status: 503 }],
  ['texts', 'content', { when: 'product_variant', status: 503 }],
  ['page', 'content', { when: 'product-details', status: 503 }],
])('offers nothing without the %s, until a retry succeeds', async (_, service, fault) => {
  const standIn = createStandIn();
  standIn.faults.set(service, fault);
  open(irishSports, { as: 'niamh', standIn });
  const retry = await screen.findByRole('button', { name: /try again/i });
  expect(screen.queryByTestId('update-basket-button')).toBeNull();

  standIn.faults.clear();
  fireEvent.press(retry);
  await button('Add to basket');
  expect(screen.getByText('No min term')).toBeTruthy();
  expect(screen.getByLabelText('Was €27, now €22 a month for 6 months')).toBeTruthy();
});

test('tracks an update without waiting for the catalogue', async () => {
  const standIn = createStandIn();
  const { respond } = standIn;
  standIn.respond = async (request) => {
    if ((await request.clone().text()).includes('UpdateBasket')) {
      standIn.faults.set('gateway', { when: 'catalogueProducts', delay: 600_000 });
    }
    return respond(request);
  };
  const trackAepBasket = jest.fn();
  open(irishSports, { as: 'niamh', standIn, spies: { trackAepBasket } });
  await press('Add to basket');
  await waitFor(() => expect(trackAepBasket).toHaveBeenCalledTimes(1));
});

test('fetches the basket only in the session of the sales journey', async () => {
  const standIn = createStandIn();
  const respond = jest.spyOn(standIn, 'respond');
  standIn.faults.set('gateway', { when: 'startJourney', delay: 100 });
  const { store } = open(irishSports, { as: 'niamh', standIn });
  await button('Add to basket');

  const sessions = respond.mock.calls
    .map(([{ headers }]) => headers.get('x-orvo-session-id'))
    .filter(Boolean);
  expect(sessions).toEqual([store.getState().auth.gsmSessionId]);
});

test('updates the page after a removal in the web shop', async () => {
  const { navigation, persona } = await openSingleOption();
  await press('Add to basket');
  await button('View Basket');
  act(() => navigation.dispatch(StackActions.push(ScreenNames.WEB_VIEW_SCREEN)));
  removeFromBasket(persona, irishSports);
  act(() => navigation.goBack());
  await button('Add to basket');
  await waitFor(() => expect(screen.queryByText('View Basket')).not.toBeOnTheScreen());
});

test('shows that the product has been bought in another window', async () => {
  const { persona } = await openSingleOption();
  await press('Add to basket');
  await button('Remove from basket');
  placeOrder(persona);
  await removeAtOnce();
  await screen.findByText('Already yours');
});

test('never offers a product that the customer has bought since the last visit', async () => {
  const trackScreen = jest.fn();
  const { standIn, navigation, queryClient, persona, store } = open(irishSports, {
    as: 'niamh',
    spies: { trackScreen },
  });
  await press('Add to basket');
  await button('Remove from basket');
  placeOrder(persona);
  await act(() => queryClient.refetchQueries({ queryKey: ['UserPortfolioProducts'] }));
  await waitFor(() =>
    expect(selectProductVariantContentKeys(store.getState())).toContain(irishSports),
  );
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));

  standIn.faults.set('gateway', { when: 'catalogueProducts', status: 503 });
  act(() => navigation.dispatch(StackActions.replace(name, { reference: irishSports })));
  const retry = await button('Try again');
  expect(screen.queryByTestId('update-basket-button')).toBeNull();
  standIn.faults.clear();
  fireEvent.press(retry);
  await screen.findByText(/^Yours/);
  expect(trackScreen.mock.calls).toEqual([
    [`picked-out-for-you-${irishSports}`],
    [`your-products-${irishSports}`],
  ]);
});

test('keeps its options while another product page is open above it', async () => {
  const { navigation } = open('ZELT_UHD', { as: 'carys' });
  await screen.findByText('7 days on us, then £4.50 a month for 12 months.');
  act(() => navigation.dispatch(StackActions.push(name, { reference: 'ZELT_TV_KIDS' })));
  await screen.findByText(/^Ends on /);
  expect(screen.getByText('Trial for 7 days', { includeHiddenElements: true })).toBeTruthy();
});

test('says what a free trial costs afterwards, also if there is no other option', async () => {
  jest.replaceProperty(findProduct('ZELT_UHD') as TvProduct, 'options', [
    { monthly: 450, months: 12, trialDays: 7 },
  ]);
  open('ZELT_UHD', { as: 'carys' });
  await screen.findByTestId('single-product-option');
  expect(screen.getByText('7 days on us, then £4.50 a month for 12 months.')).toBeOnTheScreen();
});

test('offers products for the customer’s TV platform if Sports is opened by a link', async () => {
  const standIn = createStandIn();
  standIn.personas
    .find('carys')
    ?.me.portfolio?.products?.push(streamingTv('ZELT_SP_COMP_ALL', 'Sports'));
  const { store, unhandledActions } = open('ZELT_SP_COMP_ALL', { as: 'carys', standIn });
  const payload = [{ experimentName: 'sports_cross-sell_carousel', decision: 'on' }];
  act(() => void store.dispatch({ type: 'experimentation/fetchExperiments/fulfilled', payload }));
  await press('Ultra HD');
  expect(JSON.stringify(unhandledActions)).toContain(
    '/myorvo/tv/home-setup?irct=myorvo-app-native-pdp-zelt-uhd-cross-sell-tile&c=my-orvo-tv',
  );
});
