import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { clearAuth } from './authSlice';
import type {
  CatalogueProductsQuery,
  CrossSellCatalogueQuery,
  RecontractingOffersQuery,
  UserPortfolioProductsQuery,
  VendraCatalogueQuery,
} from './portfolioResponses.generated';

export type RequestState<Data> = {
  status: 'initial' | 'pending' | 'fulfilled' | 'rejected';
  data?: Data;
  error?: unknown;
  /** The id of the latest request. */
  requestId?: string;
};

type FetchedPortfolio = { data: UserPortfolioProductsQuery; canAddRemoveRestoreAddOns: boolean };

type PortfolioState = {
  portfolio: RequestState<UserPortfolioProductsQuery>;
  canManageAddons: boolean;
  salesBundles: RequestState<RecontractingOffersQuery>;
  vendraOffers: RequestState<VendraCatalogueQuery>;
  crossSellOffers: RequestState<CrossSellCatalogueQuery>;
  catalogueProducts: RequestState<CatalogueProductsQuery>;
};

export const PORTFOLIO_SLICE = 'portfolio';

/**
 * The action types of the thunks in `core/portfolio` that fill each entry. Importing the thunks
 * would add their GraphQL documents to the scripts of the login screen.
 */
export const portfolioThunks = {
  salesBundles: `${PORTFOLIO_SLICE}/getSalesBundles`,
  vendraOffers: `${PORTFOLIO_SLICE}/getVendraOffers`,
  crossSellOffers: `${PORTFOLIO_SLICE}/getCrossSellOffers`,
  catalogueProducts: `${PORTFOLIO_SLICE}/getCatalogueProducts`,
};

const notRequested = { status: 'initial' } as const;

const initialState: PortfolioState = {
  portfolio: notRequested,
  canManageAddons: false,
  salesBundles: notRequested,
  vendraOffers: notRequested,
  crossSellOffers: notRequested,
  catalogueProducts: notRequested,
};

const offers = Object.keys(portfolioThunks) as (keyof typeof portfolioThunks)[];

type Stage = 'pending' | 'fulfilled' | 'rejected';
type RequestAction<Payload = unknown> = PayloadAction<Payload, string, { requestId: string }>;

const when = (entry: (typeof offers)[number], stage: Stage) => `${portfolioThunks[entry]}/${stage}`;

/** The customer's TV products, and the offers for them. */
export const portfolioSlice = createSlice({
  name: PORTFOLIO_SLICE,
  initialState,
  reducers: {
    /** Takes over the products from the query cache. */
    setPortfolio(state, { payload }: PayloadAction<FetchedPortfolio>) {
      state.portfolio = { status: 'fulfilled', data: payload.data };
      state.canManageAddons = payload.canAddRemoveRestoreAddOns;
    },
    clearPortfolioData: (state) => {
      state.portfolio = initialState.portfolio;
      state.canManageAddons = initialState.canManageAddons;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(clearAuth, () => initialState);

    for (const entry of offers) {
      /** Ignores the response if a newer request has been sent. */
      const settle = (
        state: PortfolioState,
        { requestId }: RequestAction['meta'],
        outcome: RequestState<object>,
      ) => (state[entry].requestId === requestId ? { ...state, [entry]: outcome } : state);

      builder.addCase(when(entry, 'pending'), (state, { meta: { requestId } }: RequestAction) => ({
        ...state,
        [entry]: { status: 'pending', requestId },
      }));
      builder.addCase(when(entry, 'fulfilled'), (state, { payload, meta }: RequestAction<object>) =>
        settle(state, meta, { status: 'fulfilled', data: payload }),
      );
      builder.addCase(when(entry, 'rejected'), (state, { payload, meta }: RequestAction) =>
        settle(state, meta, { status: 'rejected', error: payload }),
      );
    }
  },
});

export const { actions } = portfolioSlice;
