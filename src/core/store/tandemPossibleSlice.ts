import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Whether a mobile deal was bought on a web page; the mobile hub then offers accessories. */
type TandemPossibleState = { hasPurchasedDeal: boolean };

const initialState: TandemPossibleState = { hasPurchasedDeal: false };

export const tandemPossibleSlice = createSlice({
  name: 'tandemPossible',
  initialState,
  reducers: {
    setTandemPossibleState: (
      _,
      { payload: { hasPurchasedDeal } }: PayloadAction<TandemPossibleState>,
    ) => ({ hasPurchasedDeal }),
    resetTandemPossibleState: () => initialState,
  },
});

export const { setTandemPossibleState, resetTandemPossibleState } = tandemPossibleSlice.actions;
