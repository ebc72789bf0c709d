import Constants from 'expo-constants';
import { type BuildSettings, withOrigin } from './port';

export const buildSettings: BuildSettings = withOrigin(
  Constants.expoConfig?.extra?.settings,
  window.location.origin,
);
