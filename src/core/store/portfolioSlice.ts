import { createAction, createSlice } from '@reduxjs/toolkit';
import { clearAuth } from './authSlice';
import type {
  CatalogueProductsQuery,
  CrossSellCatalogueQuery,
  VendraCatalogueQuery,
} from './portfolioResponses/catalogue.generated';
import type { RecontractingOffersQuery } from './portfolioResponses/recontractingOffers.generated';
import type { UserPortfolioProductsQuery } from './portfolioResponses/userPortfolioProducts.generated';

type RequestState<Data = unknown> = {
  status: 'initial' | 'pending' | 'fulfilled' | 'rejected';
  data?: Data;
  error?: unknown;
};

type PortfolioState = {
  portfolio: RequestState<UserPortfolioProductsQuery>;
  canManageAddons: boolean;
  salesBundles: RequestState<RecontractingOffersQuery>;
  vendraOffers: RequestState<VendraCatalogueQuery>;
  crossSellOffers: RequestState<CrossSellCatalogueQuery>;
  catalogueProducts: RequestState<CatalogueProductsQuery>;
};

type FetchedPortfolio = { data: UserPortfolioProductsQuery; canAddRemoveRestoreAddOns: boolean };

export const PORTFOLIO_SLICE = 'portfolio';

const createStages = <Result>(thunk: string) => ({
  pending: createAction(`${PORTFOLIO_SLICE}/${thunk}/pending`),
  fulfilled: createAction<Result>(`${PORTFOLIO_SLICE}/${thunk}/fulfilled`),
  rejected: createAction<unknown>(`${PORTFOLIO_SLICE}/${thunk}/rejected`),
});

export type Stages<Result> = ReturnType<typeof createStages<Result>>;

/**
 * The actions with which the thunks in `core/portfolio` report to the store. The store must not
 * import the thunks, because their GraphQL documents would be loaded with the login screen.
 */
export const portfolioStages = createStages<FetchedPortfolio>('fetchUserPortfolio');
export const offerStages = {
  salesBundles: createStages<RecontractingOffersQuery>('getSalesBundles'),
  vendraOffers: createStages<VendraCatalogueQuery>('getVendraOffers'),
  crossSellOffers: createStages<CrossSellCatalogueQuery>('getCrossSellOffers'),
  catalogueProducts: createStages<CatalogueProductsQuery>('getCatalogueProducts'),
};

type OfferRequests = Record<keyof typeof offerStages, RequestState>;

const notRequested = { status: 'initial' } as const;

const initialState: PortfolioState = {
  portfolio: notRequested,
  canManageAddons: false,
  salesBundles: notRequested,
  vendraOffers: notRequested,
  crossSellOffers: notRequested,
  catalogueProducts: notRequested,
};

/**
 * The last request for the customer's TV products, and for each kind of offer. The query cache
 * decides when to send them. Screens read the products from here, and offers from the query cache.
 * What the store contains about offers is agreed with the operator, but not used yet.
 */
export const portfolioSlice = createSlice({
  name: PORTFOLIO_SLICE,
  initialState,
  reducers: {
    clearPortfolioData(state) {
      state.portfolio = notRequested;
      state.canManageAddons = false;
    },
  },
  extraReducers(builder) {
    builder
      .addCase(clearAuth, () => initialState)
      .addCase(portfolioStages.fulfilled, (state, { payload }) => {
        state.portfolio = { status: 'fulfilled', data: payload.data };
        state.canManageAddons = payload.canAddRemoveRestoreAddOns;
      })
      // Keeps the products, because screens still show them.
      .addCase(portfolioStages.rejected, (state, { payload: error }) => {
        state.portfolio = { ...state.portfolio, status: 'rejected', error };
      });

    for (const entry of Object.keys(offerStages) as (keyof OfferRequests)[]) {
      const { pending, fulfilled, rejected } = offerStages[entry];
      builder
        .addCase(pending, (state: OfferRequests) => {
          state[entry] = { status: 'pending' };
        })
        .addCase(fulfilled, (state: OfferRequests, { payload: data }) => {
          state[entry] = { status: 'fulfilled', data };
        })
        .addCase(rejected, (state: OfferRequests, { payload: error }) => {
          state[entry] = { status: 'rejected', error };
        });
    }
  },
});

export const { actions } = portfolioSlice;
