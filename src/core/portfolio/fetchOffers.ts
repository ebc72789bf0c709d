import type { DataLayer } from 'core/dataLayer/useDataLayer';
import { completeResponse } from 'core/gateway/completeResponse';
import { createGatewayRequest } from 'core/gateway/createGatewayRequest';
import { findGaps } from 'core/gateway/failures';
import { ORVO_SESSION_CONTEXT } from 'core/gateway/headers';
import { createLogger } from 'core/logger/createLogger';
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
import { getRejection, logFailedRequest, startJourney } from 'core/salesSession/startJourney';
import type { OAuth2 } from 'core/session/useOAuth2';
import type { AppDispatch } from 'core/store';
import { offerStages, type Stages } from 'core/store/portfolioSlice';
import { journeyIntent, sessionContext } from 'core/store/sessionContexts';
import { describeFailure } from 'helpers/describeFailure';
import { reportStages } from './reportStages';

/** Functions from React contexts, which the store cannot access. Each caller passes them in. */
export type Caller = { refresh?: OAuth2['refresh']; emitEvent?: DataLayer['emitEvent'] };

const logger = createLogger();

const noRecommendation = { decisionId: null, recommendationId: null, shortCode: null };
const tvJourney = { context: sessionContext.vendra, intent: journeyIntent.vendra };
const renewal = { context: sessionContext.default, intent: journeyIntent.recontractTriplePlay };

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

const startRenewal = (caller: Caller) => (dispatch: AppDispatch) =>
  dispatch(startJourney({ ...renewal, ...noRecommendation, ...caller })).unwrap();

/**
 * Creates a thunk that fetches offers. The gateway makes them only within a sales journey, so the
 * thunk starts that journey first. The query cache keeps the response.
 */
const createOffersThunk =
  <Data, Variables extends object>(
    reported: Stages<Data>,
    query: string,
    { start = startTvJourney, describe = getRejection } = {},
  ) =>
  ({ refresh, emitEvent, ...variables }: Variables & Caller) =>
    reportStages(reported, describe, async (dispatch, getState) => {
      await dispatch(start({ refresh, emitEvent }));
      const { user, auth } = getState();
      const { context } = tvJourney;
      const isForTv = start === startTvJourney && context in user.sessionContexts;
      return createGatewayRequest<Data, object>({
        query,
        user,
        auth,
        dispatch,
        logger,
        refresh,
        emitEvent,
        errorCallback: logFailedRequest,
        additionalHeaders: isForTv ? { [ORVO_SESSION_CONTEXT]: context } : undefined,
        completeData: (partial, errors) =>
          completeResponse(query, partial, findGaps(errors), undefined),
      })(variables);
    });

export const fetchVendraOffers = createOffersThunk<
  VendraCatalogueQuery,
  VendraCatalogueQueryVariables
>(offerStages.vendraOffers, VendraCatalogueDocument);

export const fetchCrossSellOffers = createOffersThunk<
  CrossSellCatalogueQuery,
  CrossSellCatalogueQueryVariables
>(offerStages.crossSellOffers, CrossSellCatalogueDocument, { describe: describeFailure });

export const fetchCatalogueProducts = createOffersThunk<
  CatalogueProductsQuery,
  CatalogueProductsQueryVariables
>(offerStages.catalogueProducts, CatalogueProductsDocument);

export const fetchSalesBundles = createOffersThunk<RecontractingOffersQuery, object>(
  offerStages.salesBundles,
  RecontractingOffersDocument,
  { start: startRenewal },
);
