import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Unix seconds. */
export type WaitingRoomState = {
  storedQueueEndTime?: number;
  storedExemptEndTime?: number;
};

const initialState: WaitingRoomState = {};

export const waitingRoomSlice = createSlice({
  name: 'waitingRoom',
  initialState,
  reducers: {
    setWaitingRoomConfiguration: (state, { payload }: PayloadAction<WaitingRoomState>) => ({
      ...state,
      ...payload,
    }),
    clearWaitingRoomConfiguration: () => initialState,
  },
});

export const { setWaitingRoomConfiguration, clearWaitingRoomConfiguration } =
  waitingRoomSlice.actions;
