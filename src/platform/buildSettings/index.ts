import Constants from 'expo-constants';
import { type BuildSettings, withOrigin } from './port';

// While developing, the machine that serves the scripts also plays the operator's servers.
const host = Constants.expoConfig?.hostUri?.split(':')[0] ?? 'localhost';
const port = process.env.EXPO_PUBLIC_STAND_IN_PORT ?? '4000';

export const buildSettings: BuildSettings = withOrigin(
  Constants.expoConfig?.extra?.settings,
  `http://${host}:${port}`,
);
