import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export const LabsFeature = {
  NATIVE_MOBILE_SETTINGS: 'native-mobile-settings',
  NATIVE_VENDRA: 'native-vendra',
  DEVICE_PRIORITISATION: 'device-prioritisation',
} as const;
export type LabsFeature = (typeof LabsFeature)[keyof typeof LabsFeature];

/** True for each enabled feature, by feature id. */
type LabsPreferences = Record<string, boolean>;

const initialState: LabsPreferences = Object.fromEntries(
  Object.values(LabsFeature).map((id) => [id, true]),
);

export const labsPreferencesSlice = createSlice({
  name: 'labsPreferences',
  initialState,
  reducers: {
    toggleLabsPreference: (state, { payload: id }: PayloadAction<string>) => {
      state[id] = !state[id];
    },
  },
});

export const { toggleLabsPreference } = labsPreferencesSlice.actions;
