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

const images = './packages/assets/images';

const app: ExpoConfig = {
  name: 'VeDezoZaz',
  slug: 'vedezozaz',
  scheme: 'vedezozaz',
  version,
  orientation: 'portrait',
  platforms: ['ios', 'android', 'web'],
  icon: `${images}/app-icon.png`,
  web: { bundler: 'metro', output: 'single', name: 'My Orvo', favicon: `${images}/favicon.png` },
  ios: { bundleIdentifier: 'com.vedezozaz.app' },
  android: {
    package: 'com.vedezozaz.app',
    adaptiveIcon: {
      foregroundImage: `${images}/app-icon-foreground.png`,
      backgroundColor: '#FFFFFF',
    },
  },
  plugins: [
    'expo-secure-store',
    'expo-font',
    'expo-web-browser',
    [
      'expo-splash-screen',
      { image: `${images}/orvo-logo.png`, imageWidth: 90, backgroundColor: '#FFFFFF' },
    ],
  ],
  extra: { settings: readSettings() },
};

export default app;
