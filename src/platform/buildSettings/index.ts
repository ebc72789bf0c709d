import Constants from 'expo-constants';
import { NativeModules } from 'react-native';
import { type BuildSettings, withOrigin } from './port';

// During development, the machine that serves the scripts also runs the stand-in. A release build
// contains its scripts, so a setting has to name the machine.
const scriptAddress: string = NativeModules.SourceCode?.getConstants().scriptURL ?? '';
const host = /^https?:\/\/([^/:]+)/.exec(scriptAddress)?.[1] ?? 'localhost';
const port = process.env.EXPO_PUBLIC_STAND_IN_PORT ?? '4000';
const settings: BuildSettings | undefined = Constants.expoConfig?.extra?.settings;

export const buildSettings = withOrigin(
  settings,
  settings?.STAND_IN_ORIGIN || `http://${host}:${port}`,
);
