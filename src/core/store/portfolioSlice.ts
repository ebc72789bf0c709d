import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { clearAuth } from './authSlice';
import type { UserPortfolioProductsQuery } from './portfolioResponse.generated';

type PortfolioState = {
  portfolio: { status: 'initial' | 'fulfilled'; data?: UserPortfolioProductsQuery };
  canManageAddons: boolean;
};

type FetchedPortfolio = { data: UserPortfolioProductsQuery; canAddRemoveRestoreAddOns: boolean };

export const PORTFOLIO_SLICE = 'portfolio';

const initialState: PortfolioState = {
  portfolio: { status: 'initial' },
  canManageAddons: false,
};

/** The customer's TV products. The query cache fetches and keeps them. */
export const portfolioSlice = createSlice({
  name: PORTFOLIO_SLICE,
  initialState,
  reducers: {
    setPortfolio: (_, { payload }: PayloadAction<FetchedPortfolio>): PortfolioState => ({
      portfolio: { status: 'fulfilled', data: payload.data },
      canManageAddons: payload.canAddRemoveRestoreAddOns,
    }),
    clearPortfolioData: () => initialState,
  },
  extraReducers: (builder) => {
    builder.addCase(clearAuth, () => initialState);
  },
});

export const { actions } = portfolioSlice;
