import { ORVO_SESSION_CONTEXT } from 'core/gateway/headers';
import {
  CatalogueProductsDocument,
  type CatalogueProductsQuery,
  type CatalogueProductsQueryVariables,
  CrossSellCatalogueDocument,
  type CrossSellCatalogueQuery,
  type CrossSellCatalogueQueryVariables,
  VendraCatalogueDocument,
  type VendraCatalogueQuery,
  type VendraCatalogueQueryVariables,
} from 'core/operations/portfolio/catalogue.generated';
import {
  RecontractingOffersDocument,
  type RecontractingOffersQuery,
} from 'core/operations/portfolio/recontractingOffers.generated';
import { getRejection, startJourney } from 'core/salesSession/startJourney';
import type { AppDispatch } from 'core/store';
import { portfolioThunks } from 'core/store/portfolioSlice';
import { journeyIntent, sessionContext } from 'core/store/sessionContexts';
import { describeFailure } from 'helpers/describeFailure';
import { type Caller, createPortfolioThunk } from './createPortfolioThunk';

const noRecommendation = { decisionId: null, recommendationId: null, shortCode: null };

const tvJourney = { context: sessionContext.vendra, intent: journeyIntent.vendra };
let starting: Promise<unknown> | undefined;

/**
 * Starts the sales journey for TV, unless it is already open. Requests that need it at the same time
 * share it: each journey has a basket of its own.
 */
export const startTvJourney = (caller: Caller) => (dispatch: AppDispatch) => {
  starting ??= dispatch(startJourney({ ...tvJourney, ...noRecommendation, ...caller }))
    .unwrap()
    .finally(() => {
      starting = undefined;
    });
  return starting;
};

/**
 * Creates a thunk that fetches the TV catalogue. The catalogue requires a sales journey of its own,
 * so the thunk starts that journey first.
 */
const createCatalogueThunk = <Data, Variables extends object>(
  type: string,
  query: string,
  toRejection = getRejection,
) =>
  createPortfolioThunk<Data, Variables>(
    type,
    async (variables, { caller, dispatch, getState, request }) => {
      const { context } = tvJourney;
      await dispatch(startTvJourney(caller));
      const isOpen = context in getState().user.sessionContexts;
      const additionalHeaders = isOpen ? { [ORVO_SESSION_CONTEXT]: context } : undefined;
      return (await request<Data>({ query, variables, additionalHeaders })).data;
    },
    toRejection,
  );

export const fetchVendraOffers = createCatalogueThunk<
  VendraCatalogueQuery,
  VendraCatalogueQueryVariables
>(portfolioThunks.vendraOffers, VendraCatalogueDocument);

export const fetchCrossSellOffers = createCatalogueThunk<
  CrossSellCatalogueQuery,
  CrossSellCatalogueQueryVariables
>(
  portfolioThunks.crossSellOffers,
  CrossSellCatalogueDocument,
  // The original error contains the request with its access token, which must not be stored.
  describeFailure,
);

export const fetchCatalogueProducts = createCatalogueThunk<
  CatalogueProductsQuery,
  CatalogueProductsQueryVariables
>(portfolioThunks.catalogueProducts, CatalogueProductsDocument);

export const fetchSalesBundles = createPortfolioThunk<RecontractingOffersQuery, object>(
  portfolioThunks.salesBundles,
  async (variables, { caller, dispatch, request }) => {
    const journey = { context: sessionContext.default, intent: journeyIntent.recontractTriplePlay };
    await dispatch(startJourney({ ...journey, ...noRecommendation, ...caller })).unwrap();
    const query = RecontractingOffersDocument;
    return (await request<RecontractingOffersQuery>({ query, variables })).data;
  },
  getRejection,
);
