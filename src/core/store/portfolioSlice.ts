import { createAction, createSlice } from '@reduxjs/toolkit';
import type {
  CatalogueProductsQuery,
  CrossSellCatalogueQuery,
  VendraCatalogueQuery,
} from 'core/operations/portfolio/catalogue.generated';
import type { RecontractingOffersQuery } from 'core/operations/portfolio/recontractingOffers.generated';
import type { UserPortfolioProductsQuery } from 'core/operations/portfolio/userPortfolioProducts.generated';
import { clearAuth } from './authSlice';

export type RequestState<Data> = {
  status: 'initial' | 'pending' | 'fulfilled' | 'rejected';
  data?: Data;
  error?: unknown;
};

export type FetchedPortfolio = {
  data?: UserPortfolioProductsQuery;
  canAddRemoveRestoreAddOns: boolean;
};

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
 * The thunk of `core/portfolio` that fills each entry. The slice knows them only by name, so that
 * their documents are not among the scripts of the login screen.
 */
export const portfolioThunks = {
  portfolio: `${PORTFOLIO_SLICE}/fetchUserPortfolio`,
  salesBundles: `${PORTFOLIO_SLICE}/getSalesBundles`,
  vendraOffers: `${PORTFOLIO_SLICE}/getVendraOffers`,
  crossSellOffers: `${PORTFOLIO_SLICE}/getCrossSellOffers`,
  catalogueProducts: `${PORTFOLIO_SLICE}/getCatalogueProducts`,
};

const offers = ['salesBundles', 'vendraOffers', 'crossSellOffers', 'catalogueProducts'] as const;

const notAsked = { status: 'initial' } as const;

const initialState: PortfolioState = {
  portfolio: notAsked,
  canManageAddons: false,
  salesBundles: notAsked,
  vendraOffers: notAsked,
  crossSellOffers: notAsked,
  catalogueProducts: notAsked,
};

type Entry = keyof typeof portfolioThunks;

const started = (entry: Entry) => createAction(`${portfolioThunks[entry]}/pending`);
const answered = <Answer>(entry: Entry) =>
  createAction<Answer>(`${portfolioThunks[entry]}/fulfilled`);
const failed = (entry: Entry) =>
  createAction<NonNullable<unknown> | undefined>(`${portfolioThunks[entry]}/rejected`);

/** What the customer holds of television, and what the operator would sell them. */
export const portfolioSlice = createSlice({
  name: PORTFOLIO_SLICE,
  initialState,
  reducers: {
    clearPortfolioData: (state) => {
      state.portfolio = initialState.portfolio;
      state.canManageAddons = initialState.canManageAddons;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(clearAuth, () => initialState);

    // The portfolio is never pending: its last answer stays while the next is fetched.
    builder.addCase(answered<FetchedPortfolio>('portfolio'), (state, { payload }) => {
      state.portfolio = { status: 'fulfilled', data: payload.data };
      state.canManageAddons = payload.canAddRemoveRestoreAddOns;
    });

    for (const entry of offers) {
      builder.addCase(started(entry), (state) => ({ ...state, [entry]: { status: 'pending' } }));
      builder.addCase(answered<object>(entry), (state, { payload }) => ({
        ...state,
        [entry]: { status: 'fulfilled', data: payload },
      }));
    }

    for (const entry of ['portfolio', ...offers] as const) {
      builder.addCase(failed(entry), (state, { payload }) => {
        // A fetch that has outlasted its customer's session ends without a reason.
        if (payload === undefined) return;
        // Products that are known stay, and the error tells that they may be out of date.
        if (entry === 'portfolio' && state.portfolio.data) state.portfolio.error = payload;
        else state[entry] = { status: 'rejected', error: payload };
      });
    }
  },
});

export const { actions } = portfolioSlice;
