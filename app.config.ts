import { readFileSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

/** The settings of one environment; a variable of the same name in the shell wins. */
function readSettings(environment = process.env.ENVIRONMENT ?? 'local') {
  const settings: Record<string, string> = JSON.parse(
    readFileSync(`${__dirname}/environments/${environment}.json`, 'utf8'),
  );
  return Object.fromEntries(
    Object.entries(settings).map(([name, text]) => [name, process.env[name] ?? text]),
  );
}

const app: ExpoConfig = {
  name: 'VeDezoZaz',
  slug: 'vedezozaz',
  scheme: 'vedezozaz',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  web: { bundler: 'metro', output: 'single', name: 'My Orvo' },
  ios: { bundleIdentifier: 'com.vedezozaz.app' },
  android: { package: 'com.vedezozaz.app' },
  plugins: ['expo-secure-store', 'expo-font', 'expo-splash-screen', 'expo-web-browser'],
  extra: { settings: readSettings() },
};

export default app;
