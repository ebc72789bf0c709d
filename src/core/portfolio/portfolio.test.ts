import { createGatewayRequest } from 'core/gateway/createGatewayRequest';
import { createLogger } from 'core/logger/createLogger';
import {
  UserPortfolioProductsDocument,
  type UserPortfolioProductsQuery,
} from 'core/operations/portfolio/userPortfolioProducts.generated';
import { actions } from 'core/store/portfolioSlice';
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
    const offers = await store.dispatch(fetchVendraOffers(satellite));
    expect(countGatewayCalls(asked)).toBe(2);
    const catalogueName = 'tv-sports-cross-sell';
    const crossSell = await store.dispatch(fetchCrossSellOffers({ catalogueName }));
    const products = [{ reference: 'UHD' }, { reference: 'TV_KIDS' }];
    const options = await store.dispatch(fetchCatalogueProducts({ products }));
    expect(countGatewayCalls(asked)).toBe(4);

    expect(select.selectVendraOffersContentKeys(offers)).toContain('MOV_COMP');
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
    const offers = await signInTo().store.dispatch(fetchSalesBundles({}));
    const { contractLength, saving } = select.selectTriplePlayRecontractingOffer(offers);
    expect([contractLength, saving]).toEqual([24, 16]);
  });

  test('fail without a request if the journey cannot be started', async () => {
    const { store, standIn, asked } = signInTo();
    standIn.faults.set('gateway', { when: 'startJourney', status: 503 });
    await expect(store.dispatch(fetchCrossSellOffers(satellite))).rejects.toBeTruthy();
    expect(countGatewayCalls(asked)).toBe(1);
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
