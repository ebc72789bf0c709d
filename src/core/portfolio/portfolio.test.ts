import { endSignIn } from 'core/session/currentSignIn';
import { clearAuth } from 'core/store/authSlice';
import { actions } from 'core/store/portfolioSlice';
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
    const offers = await store.dispatch(fetchVendraOffers(satellite));
    expect(countGatewayCalls(asked)).toBe(2);
    const catalogueName = 'tv-sports-cross-sell';
    const crossSell = await store.dispatch(fetchCrossSellOffers({ catalogueName }));
    const products = [{ reference: 'UHD' }, { reference: 'TV_KIDS' }];
    const options = await store.dispatch(fetchCatalogueProducts({ products }));
    expect(countGatewayCalls(asked)).toBe(4);

    expect(select.selectVendraOffersContentKeys(offers)).toContain('MOV_COMP');
    const state = store.getState();
    expect(select.selectVendraOffers(state)).toEqual({ status: 'fulfilled', data: offers });
    expect(select.selectCatalogueProducts(state)).toEqual({ status: 'fulfilled', data: options });
    // Amara already has Multiscreen.
    expect(select.selectNonOwnedCrossSellOffersProducts(crossSell)).toMatchObject([
      { reference: 'TV_BT_SPORT' },
      { reference: 'UHD' },
      { reference: 'AMP_DISCOVERY_PLUS' },
    ]);
    expect(select.selectCatalogueProductsByReference('UHD')(options)).toMatchObject([
      { name: 'Ultra HD' },
      { name: 'Ultra HD' },
    ]);
  });

  test('return the saving of a new contract', async () => {
    const { store } = signInTo();
    const offers = await store.dispatch(fetchSalesBundles({}));
    expect(select.selectSalesBundles(store.getState()).data).toBe(offers);
    const { contractLength, saving } = select.selectTriplePlayRecontractingOffer(offers);
    expect([contractLength, saving]).toEqual([24, 16]);
  });

  test.each([
    ['a journey that cannot be started', 'startJourney', 1],
    ['a failing catalogue', 'crossSellCatalogue', 2],
  ])('store the failure, but no token, after %s', async (_, when, calls) => {
    const { store, standIn, asked } = signInTo();
    standIn.faults.set('gateway', { when, status: 503 });
    const response = store.dispatch(fetchCrossSellOffers(satellite));
    expect(store.getState().portfolio.crossSellOffers).toEqual({ status: 'pending' });
    await expect(response).rejects.toBeTruthy();
    expect(countGatewayCalls(asked)).toBe(calls);
    const { portfolio, auth } = store.getState();
    expect(portfolio.crossSellOffers).toEqual({ status: 'rejected', error: expect.anything() });
    expect(JSON.stringify(portfolio)).not.toContain(auth.oAuth2Tokens?.accessToken);
  });

  test('are gone from the store after a sign-out, even if one is still being fetched', async () => {
    const { store } = signInTo();
    await store.dispatch(fetchSalesBundles({}));
    const response = store.dispatch(fetchVendraOffers(satellite));
    endSignIn();
    store.dispatch(clearAuth());
    await expect(response).rejects.toBeTruthy();
    expect(store.getState().portfolio).toEqual(setupStore().getState().portfolio);
  });
});

describe('the portfolio', () => {
  async function openPortfolio(id: string, canAddRemoveRestoreAddOns = false) {
    const session = signInTo(undefined, id);
    const { dispatch, getState } = session.store;
    dispatch(setUser({ canAddRemoveRestoreAddOns }));
    const productType = id === 'carys' ? 'ZELT' : 'TV';
    await dispatch(fetchUserProducts({ variables: { productType } }));
    return { ...session, state: getState() };
  }

  test('is fetched once, and refetched for the customer’s own type of TV', async () => {
    const { store, standIn, asked, state } = await openPortfolio('carys');
    await store.dispatch(fetchUserProducts({}));
    expect(countGatewayCalls(asked)).toBe(1);
    await store.dispatch(fetchUserProducts({ forceRefetch: true }));
    expect(countGatewayCalls(asked)).toBe(2);
    expect(select.selectPortfolio(store.getState())).toEqual(select.selectPortfolio(state));

    standIn.faults.set('gateway', { status: 503 });
    await expect(store.dispatch(fetchUserProducts({ forceRefetch: true }))).rejects.toBeTruthy();
    const { status, data } = select.selectPortfolio(store.getState());
    expect([status, data?.zelt]).toEqual(['rejected', true]);
    store.dispatch(actions.clearPortfolioData());
    expect(store.getState().portfolio.portfolio).toEqual({ status: 'initial' });
  });

  test('names the content of the products', async () => {
    const { state } = await openPortfolio('carys');
    expect(select.selectProductVariantContentKeys(state)).toContain('ZELT_TV_KIDS');
    expect(select.selectHasLumiraProducts(state)).toBe(true);
    expect(select.selectTallisProducts(state)).toHaveLength(1);
  });

  test.each([
    ['amara', false, true],
    ['carys', false, false],
    ['carys', true, true],
    ['jamie', true, false],
  ])(
    '%s, allowed to manage packs: %s, can open the pages for that: %s',
    async (id, may, isShown) => {
      const { state } = await openPortfolio(id, may);
      expect(select.selectShowLevel2Pages(state)).toBe(isShown);
    },
  );
});
