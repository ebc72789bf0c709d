import { createGatewayRequest } from 'core/gateway/createGatewayRequest';
import { createLogger } from 'core/logger/createLogger';
import {
  UserPortfolioProductsDocument,
  type UserPortfolioProductsQuery,
} from 'core/operations/portfolio/userPortfolioProducts.generated';
import { incrementSignInNumber } from 'core/session/signInNumber';
import { clearAuth } from 'core/store/authSlice';
import { actions } from 'core/store/portfolioSlice';
import { setupStore } from 'core/store/setupStore';
import { noop } from 'helpers/values';
import { signInTo } from 'testing/signInTo';
import {
  fetchCatalogueProducts,
  fetchCrossSellOffers,
  fetchSalesBundles,
  fetchVendraOffers,
} from './fetchOffers';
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
    const fetching = store.dispatch(fetchVendraOffers(satellite));
    await new Promise(setImmediate);
    incrementSignInNumber();
    store.dispatch(clearAuth());
    await fetching;
    expect(store.getState().portfolio).toEqual(setupStore().getState().portfolio);
  });
});

describe('the portfolio', () => {
  async function openPortfolio(id: string, canAddRemoveRestoreAddOns = false) {
    const { store } = signInTo(undefined, id);
    const { user, auth } = store.getState();
    const request = createGatewayRequest<UserPortfolioProductsQuery, object>({
      query: UserPortfolioProductsDocument,
      user,
      auth,
      dispatch: store.dispatch,
      logger: createLogger(),
      errorCallback: noop,
    });
    const data = await request({ productType: id === 'carys' ? 'ZELT' : 'TV' });
    store.dispatch(actions.setPortfolio({ data, canAddRemoveRestoreAddOns }));
    return store.getState();
  }

  test('names the content of the products', async () => {
    const state = await openPortfolio('carys');
    expect(select.selectProductVariantContentKeys(state)).toContain('ZELT_TV_KIDS');
    expect(select.selectHasLumiraProducts(state)).toBe(true);
    expect(select.selectTallisProducts(state)).toHaveLength(1);
  });

  test.each([
    ['amara', false, true],
    ['carys', false, false],
    ['carys', true, true],
    ['jamie', true, false],
  ])('%s, allowed to manage packs: %s, can open the pages for that: %s', async (id, may, isShown) =>
    expect(select.selectShowLevel2Pages(await openPortfolio(id, may))).toBe(isShown),
  );
});
