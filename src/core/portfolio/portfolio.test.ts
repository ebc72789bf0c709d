import { incrementSignInNumber } from 'core/session/signInNumber';
import { clearAuth } from 'core/store/authSlice';
import { setupStore } from 'core/store/setupStore';
import { setUser } from 'core/store/userSlice';
import { signInTo } from 'testing/signInTo';
import {
  fetchCatalogueProducts,
  fetchCrossSellOffers,
  fetchSalesBundles,
  fetchVendraOffers,
} from './fetchOffers';
import { fetchUserProducts } from './fetchUserProducts';
import * as select from './selectors';

jest.mock('helpers/logError');

const satellite = { catalogueName: 'vendra-tv-sellable' };
const countGatewayCalls = (asked: string[]) =>
  asked.filter((path) => path.endsWith('/graphql')).length;

describe('offers', () => {
  test('start one journey for all fetches', async () => {
    const { store, asked } = signInTo();
    await store.dispatch(fetchVendraOffers(satellite));
    expect(countGatewayCalls(asked)).toBe(2);
    await store.dispatch(fetchCrossSellOffers({ catalogueName: 'tv-sports-cross-sell' }));
    await store.dispatch(
      fetchCatalogueProducts({ products: [{ reference: 'UHD' }, { reference: 'TV_KIDS' }] }),
    );
    expect(countGatewayCalls(asked)).toBe(4);

    const state = store.getState();
    expect(select.selectVendraOffersContentKeys(state)).toContain('MOV_COMP');
    // Amara already has Multiscreen.
    expect(select.selectNonOwnedCrossSellOffersProducts(state).products).toMatchObject([
      { reference: 'TV_BT_SPORT' },
      { reference: 'UHD' },
      { reference: 'AMP_DISCOVERY_PLUS' },
    ]);
    expect(
      select.selectCatalogueProductsByReference('UHD')(state).data?.sales.catalogue.products,
    ).toMatchObject([{ name: 'Ultra HD' }, { name: 'Ultra HD' }]);
  });

  test('return the saving of a new contract', async () => {
    const { store } = signInTo();
    await store.dispatch(fetchSalesBundles({}));
    expect(select.selectTriplePlayRecontractingOffer(store.getState()).data).toMatchObject({
      contractLength: 24,
      saving: 16,
    });
  });

  test.each([
    ['a journey that cannot be started', { when: 'startJourney', status: 503 }, 'rejected', 1],
    ['a failing catalogue', { when: 'crossSellCatalogue', status: 503 }, 'rejected', 2],
    [
      'a partial response',
      {
        when: 'crossSellCatalogue',
        status: 200,
        body: { data: {}, errors: [{ message: 'No prices' }] },
      },
      'fulfilled',
      2,
    ],
  ])('stores the result and no token after %s', async (_, fault, status, calls) => {
    const { store, standIn, asked } = signInTo();
    standIn.faults.set('gateway', fault);
    await store.dispatch(fetchCrossSellOffers(satellite));
    const { portfolio, auth } = store.getState();
    expect([portfolio.crossSellOffers.status, countGatewayCalls(asked)]).toEqual([status, calls]);
    expect(JSON.stringify(portfolio)).not.toContain(auth.oAuth2Tokens?.accessToken);
  });

  test('ignore the failure of an earlier request', () => {
    const { dispatch, getState } = setupStore();
    const { pending, fulfilled, rejected } = fetchVendraOffers;
    const data = { sales: { catalogue: null } };
    dispatch(pending('first', satellite));
    dispatch(pending('second', satellite));
    dispatch(fulfilled(data, 'second', satellite));
    dispatch(rejected(null, 'first', satellite, 'Network Error'));
    expect(getState().portfolio.vendraOffers).toEqual({ status: 'fulfilled', data });
  });

  test('are empty after a sign-out during a fetch', async () => {
    const { store } = signInTo();
    await store.dispatch(fetchSalesBundles({}));
    const fetches = [
      store.dispatch(fetchVendraOffers(satellite)),
      store.dispatch(fetchUserProducts({})),
    ];
    await new Promise(setImmediate);
    incrementSignInNumber();
    store.dispatch(clearAuth());
    await Promise.all(fetches);
    expect(store.getState().portfolio).toEqual(setupStore().getState().portfolio);
  });
});

describe('the portfolio', () => {
  test('is fetched once, and refetched for the customer’s own product type', async () => {
    const { store, asked } = signInTo(undefined, 'carys');
    await store.dispatch(fetchUserProducts({ variables: { productType: 'ZELT' } }));
    await store.dispatch(fetchUserProducts({}));
    expect(countGatewayCalls(asked)).toBe(1);
    await store.dispatch(fetchUserProducts({ forceRefetch: true }));
    expect(countGatewayCalls(asked)).toBe(2);

    const state = store.getState();
    expect(select.selectProductVariantContentKeys(state)).toContain('ZELT_TV_KIDS');
    expect(select.selectHasLumiraProducts(state)).toBe(true);
    expect(select.selectTallisProducts(state)).toHaveLength(1);
  });

  test('is completed from the last response, and refetched, if a part is missing', async () => {
    const { store, standIn, asked } = signInTo();
    const read = () => store.getState().portfolio.portfolio;
    const respondWith = (products: unknown, path: string[]) => {
      const body = { data: { me: { portfolio: { zelt: false, products } } }, errors: [{ path }] };
      standIn.faults.set('gateway', { status: 200, body, times: 1 });
    };
    respondWith(null, ['me', 'portfolio', 'products']);
    await store.dispatch(fetchUserProducts({}));
    expect(read().status).toBe('rejected');

    await store.dispatch(fetchUserProducts({}));
    const { data } = read();
    respondWith(null, ['me', 'portfolio', 'products']);
    await store.dispatch(fetchUserProducts({ forceRefetch: true }));
    expect(read().data?.me?.portfolio?.products).toEqual(data?.me?.portfolio?.products);

    await store.dispatch(fetchUserProducts({}));
    expect([read().error, countGatewayCalls(asked)]).toEqual([undefined, 4]);
  });

  test.each([
    ['amara', 'TV', false, true],
    ['carys', 'ZELT', false, false],
    ['carys', 'ZELT', true, true],
    ['jamie', 'TV', true, false],
  ] as const)(
    '%s with %s, allowed to manage packs: %s, can open the pages for that: %s',
    async (id, productType, canAddRemoveRestoreAddOns, isShown) => {
      const { store } = signInTo(undefined, id);
      store.dispatch(setUser({ canAddRemoveRestoreAddOns }));
      await store.dispatch(fetchUserProducts({ variables: { productType } }));
      expect(select.selectShowLevel2Pages(store.getState())).toBe(isShown);
    },
  );
});
