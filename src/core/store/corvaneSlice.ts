import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { KovaRemoteConfig } from 'config/remote';

export const CorvaneUserInteractionKey = {
  SEEN_CONNECT_DEVICES_SCREEN: 'hasSeenConnectDevicesScreen',
  SEEN_HUB_ACTIVATION_SUCCESS_TILE: 'hasSeenHubActivationSuccessTile',
  SEEN_POD_RETRY_SCREEN: 'hasSeenPodRetryScreen',
  UPSELL_ORVO_PROTECT: 'upsellOrvoProtect',
  CHANGED_WIFI_DETAILS: 'changedWifiDetails',
  DISMISSED_FEATURE_ONBOARDING: 'dismissedFeatureOnboarding',
} as const;
type CorvaneUserInteractionKey =
  (typeof CorvaneUserInteractionKey)[keyof typeof CorvaneUserInteractionKey];

export type CorvaneState = {
  /** The tracking id of the customer to whom this state belongs. */
  trackingId?: string;
  corvAccountActivated: boolean;
  /** True if the customer has a hub that the home Wi-Fi platform can manage. Null until known. */
  hubInPortfolio: boolean | null;
  hubFirmwareSupported: boolean;
  /** Epoch milliseconds. */
  hubActivationStartTime: number | null;
  visitedFirmwareHelpScreen: boolean;
  entitlements: string[];
  podOnboarding: { podReference?: string; onlyPlacementTips?: boolean } | null;
  userInteractions: Partial<Record<CorvaneUserInteractionKey, boolean>>;
  /** MAC addresses, the most recent first. */
  prioritisedDeviceLog: string[];
};

export const initialState: CorvaneState = {
  corvAccountActivated: false,
  hubInPortfolio: null,
  hubFirmwareSupported: false,
  hubActivationStartTime: null,
  visitedFirmwareHelpScreen: false,
  entitlements: [],
  podOnboarding: null,
  userInteractions: Object.fromEntries(
    Object.values(CorvaneUserInteractionKey).map((key) => [key, false]),
  ),
  prioritisedDeviceLog: [],
};

/**
 * The state of the home Wi-Fi platform: the hub's activation, and what the customer has already
 * seen.
 */
export const corvaneSlice = createSlice({
  name: 'corvane',
  initialState,
  reducers: {
    resetForCustomer: (_, { payload: trackingId }: PayloadAction<string | undefined>) => ({
      ...initialState,
      trackingId,
    }),
    setHubInPortfolio: (state, { payload }: PayloadAction<boolean>) => {
      state.hubInPortfolio = payload;
    },
    setActivationState: (state, { payload }: PayloadAction<Partial<CorvaneState>>) => ({
      ...state,
      ...payload,
    }),
    forgetHub: (state) => {
      const { hubInPortfolio, corvAccountActivated, hubFirmwareSupported, entitlements } =
        initialState;
      return { ...state, hubInPortfolio, corvAccountActivated, hubFirmwareSupported, entitlements };
    },
    setUserInteraction: (
      { userInteractions },
      {
        payload: { key, value = true },
      }: PayloadAction<{ key: CorvaneUserInteractionKey; value?: boolean }>,
    ) => {
      userInteractions[key] = value;
    },
    setPodOnboardingReference: (state, { payload }: PayloadAction<string>) => {
      state.podOnboarding = { ...state.podOnboarding, podReference: payload };
    },
    setPodOnboardingOnlyPlacementTips: (state, { payload }: PayloadAction<boolean>) => {
      state.podOnboarding = { ...state.podOnboarding, onlyPlacementTips: payload };
    },
    startActivationTimer: (state) => {
      state.hubActivationStartTime = Date.now();
      // The customer may have seen these for an earlier hub.
      state.userInteractions[CorvaneUserInteractionKey.SEEN_HUB_ACTIVATION_SUCCESS_TILE] = false;
      state.userInteractions[CorvaneUserInteractionKey.SEEN_CONNECT_DEVICES_SCREEN] = false;
    },
    clearActivationTimer: (state) => {
      state.hubActivationStartTime = null;
    },
    setVisitedFirmwareHelpScreen: (state) => {
      state.visitedFirmwareHelpScreen = true;
    },
    setPrioritisedDevice: (state, { payload: address }: PayloadAction<string>) => {
      const others = state.prioritisedDeviceLog.filter((logged) => logged !== address);
      if (others.length === KovaRemoteConfig.CORVANE_MAX_PRIORITISABLE_DEVICES) others.pop();
      state.prioritisedDeviceLog = [address, ...others];
    },
    clearPrioritisedDevices: (state) => {
      state.prioritisedDeviceLog = [];
    },
  },
});

export const { actions } = corvaneSlice;

/** The tracking id of the customer who is signed in, or of the last one who was. */
export const selectLastCustomer = ({ corvane }: { corvane: CorvaneState }) => corvane.trackingId;
