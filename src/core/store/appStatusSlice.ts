import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export type AppStatus =
  'launchApp' | 'shouldUpgrade' | 'maintenanceMode' | 'highTrafficMode' | 'waitingRoomMode';

export const UserInteraction = { ONE_TIME_HIGHLIGHT: 'oneTimeHighlight' } as const;
type UserInteraction = (typeof UserInteraction)[keyof typeof UserInteraction];

export type AppStatusState = {
  /**
   * The status after the last fetch of the remote settings. Components use `useAppStatus` instead,
   * which also knows whether the customer has already waited their turn.
   */
  status: AppStatus;
  isReduceMotionsEnabled: boolean;
  /** The ids of the items that the customer has seen, by type of item. */
  userInteractions: Partial<Record<UserInteraction, string[]>>;
  /** Epoch milliseconds. */
  userAppState: { lastAppInteractionStart?: number; lastAppInteractionEnd?: number };
  sourcePointConsentID?: string;
};

const initialState: AppStatusState = {
  status: 'launchApp',
  isReduceMotionsEnabled: false,
  userInteractions: {},
  userAppState: {},
};

export const appSlice = createSlice({
  name: 'appStatus',
  initialState,
  reducers: {
    setAppStatusState: (state, { payload }: PayloadAction<AppStatus>) => {
      state.status = payload;
    },
    resetAppStatusState: (state) => {
      state.status = initialState.status;
    },
    setIsReduceMotionsEnabled: (state, { payload }: PayloadAction<boolean>) => {
      state.isReduceMotionsEnabled = payload;
    },
    setSourcePointConsentID: (state, { payload }: PayloadAction<string>) => {
      state.sourcePointConsentID = payload;
    },
    setLastAppInteractionStart: (state, { payload }: PayloadAction<number>) => {
      state.userAppState.lastAppInteractionStart = payload;
    },
    setLastAppInteractionEnd: (state, { payload }: PayloadAction<number>) => {
      state.userAppState.lastAppInteractionEnd = payload;
    },
    updateUserInteraction: (
      state,
      { payload }: PayloadAction<{ interaction: UserInteraction; value: string[] }>,
    ) => {
      state.userInteractions[payload.interaction] = payload.value;
    },
    resetUserInteractions: (state) => {
      state.userInteractions = {};
    },
  },
});

export const {
  setAppStatusState,
  resetAppStatusState,
  setIsReduceMotionsEnabled,
  setSourcePointConsentID,
  setLastAppInteractionStart,
  setLastAppInteractionEnd,
  updateUserInteraction,
  resetUserInteractions,
} = appSlice.actions;

export const selectAppInteractionState = ({ appStatus }: { appStatus: AppStatusState }) =>
  appStatus.userAppState;
