import { createSlice } from '@reduxjs/toolkit';

export type RequestState<Data = unknown> = {
  status: 'initial' | 'pending' | 'fulfilled' | 'rejected';
  data?: Data;
  error?: unknown;
};

type PortfolioState = {
  portfolio: RequestState;
  canManageAddons: boolean;
  salesBundles: RequestState;
  vendraOffers: RequestState;
  crossSellOffers: RequestState;
  catalogueProducts: RequestState;
};

const notAsked: RequestState = { status: 'initial' };

const initialState: PortfolioState = {
  portfolio: notAsked,
  canManageAddons: false,
  salesBundles: notAsked,
  vendraOffers: notAsked,
  crossSellOffers: notAsked,
  catalogueProducts: notAsked,
};

/** What the customer holds of television, and what the operator would sell them. */
export const portfolioSlice = createSlice({
  name: 'portfolio',
  initialState,
  reducers: {
    clearPortfolioData: (state) => {
      state.portfolio = initialState.portfolio;
      state.canManageAddons = initialState.canManageAddons;
    },
  },
});

export const { actions } = portfolioSlice;
