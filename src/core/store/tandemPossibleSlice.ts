import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/**
 * True if the customer has bought a mobile deal on a web page. The mobile hub then offers
 * accessories.
 */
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
