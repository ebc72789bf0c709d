import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export type ToastState = {
  offsetTop: number;
  offsetBottom: number;
  placement: 'top' | 'bottom';
};

const initialState: ToastState = { offsetTop: 60, offsetBottom: 80, placement: 'bottom' };

export const toastSlice = createSlice({
  name: 'toast',
  initialState,
  reducers: {
    setToastConfiguration: (state, { payload }: PayloadAction<Partial<ToastState>>) => ({
      ...state,
      ...payload,
    }),
  },
});

export const { setToastConfiguration } = toastSlice.actions;
