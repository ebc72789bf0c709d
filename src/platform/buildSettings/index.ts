import Constants from 'expo-constants';
import { NativeModules } from 'react-native';
import { type BuildSettings, withOrigin } from './port';

// During development, the machine that serves the scripts also runs the stand-in.
const scriptAddress: string = NativeModules.SourceCode?.getConstants().scriptURL ?? '';
const host = /^https?:\/\/([^/:]+)/.exec(scriptAddress)?.[1] ?? 'localhost';
const port = process.env.EXPO_PUBLIC_STAND_IN_PORT ?? '4000';

export const buildSettings: BuildSettings = withOrigin(
  Constants.expoConfig?.extra?.settings,
  `http://${host}:${port}`,
);
