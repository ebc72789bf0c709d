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

const settings = readSettings();

const hostsOf = (...addresses: (string | undefined)[]) =>
  addresses.flatMap((address) => (address ? new URL(address).host : []));

// The system hands the app an https link only from a host that is named here.
const siteHosts = hostsOf(settings.ORVO_URL_ORIGIN, settings.ORVO_URL_ORIGIN?.replace('www.', ''));
const linkServiceHosts = hostsOf(settings.BRANCH_TEST_DOMAIN, settings.BRANCH_LIVE_DOMAIN);

const openLinksTo = (host: string, pathPrefixes = ['/']) => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: pathPrefixes.map((pathPrefix) => ({ scheme: 'https', host, pathPrefix })),
});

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
  ios: {
    bundleIdentifier: 'com.vedezozaz.app',
    associatedDomains: [...siteHosts, ...linkServiceHosts].map((host) => `applinks:${host}`),
  },
  android: {
    package: 'com.vedezozaz.app',
    intentFilters: [
      // Not the whole site, or a page that the app sends to the browser would come straight back.
      ...siteHosts.map((host) => openLinksTo(host, ['/app', '/extendersetup'])),
      ...linkServiceHosts.map((host) => openLinksTo(host)),
    ],
    adaptiveIcon: {
      foregroundImage: `${images}/app-icon-foreground.png`,
      backgroundColor: '#FFFFFF',
    },
  },
  plugins: [
    'expo-secure-store',
    'expo-font',
    // Gives iPhones the right to join a network. Nothing here needs the customer's location.
    ['react-native-wifi-reborn', { fineLocationPermission: false }],
    'expo-web-browser',
    [
      'expo-splash-screen',
      { image: `${images}/orvo-logo.png`, imageWidth: 90, backgroundColor: '#FFFFFF' },
    ],
  ],
  extra: { settings },
};

export default app;
