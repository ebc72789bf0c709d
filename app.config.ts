import type { ExpoConfig } from 'expo/config';
import { readSettings } from './environments/readSettings';
import { version } from './package.json';

const { settings, accountFiles, hasKits, isProduction } = readSettings();

const hostsOf = (...addresses: (string | undefined)[]) =>
  addresses.flatMap((address) => (address ? new URL(address).host : []));

// The operating system opens https links in the app only if they lead to one of these hosts.
const siteHosts = hostsOf(settings.ORVO_URL_ORIGIN, settings.ORVO_URL_ORIGIN?.replace('www.', ''));
const linkServiceHosts = hostsOf(settings.BRANCH_TEST_DOMAIN, settings.BRANCH_LIVE_DOMAIN);

const openLinksTo = (host: string, pathPrefixes = ['/']) => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: pathPrefixes.map((pathPrefix) => ({ scheme: 'https', host, pathPrefix })),
});

const displayName = 'My Orvo';
const images = './packages/assets/images';

// The consent kit needs static frameworks.
const kitFrameworks = {
  useFrameworks: 'static',
  // Link these CocoaPods as static libraries. Their headers import React Native's headers, which
  // does not compile inside a framework.
  forceStaticLinking: [
    ...['RNFBApp', 'RNFBCrashlytics', 'RNFBRemoteConfig'],
    ...['RCTAEPCore', 'RCTAEPAssurance', 'RCTAEPEdge', 'RCTAEPEdgeBridge', 'RCTAEPEdgeConsent'],
    ...['RCTAEPEdgeIdentity', 'RCTAEPOptimize', 'RCTAEPTarget'],
  ],
};

// Apple allows push messages, https links and joining a network only with a paid membership. Builds
// without kits do not ask for any of them, so that everyone can install such a build on an iPhone.
const kitPlugins: NonNullable<ExpoConfig['plugins']> = [
  // Adds the entitlement to join a network on iPhones. The app does not need the location.
  ['react-native-wifi-reborn', { fineLocationPermission: false }],
  // With static frameworks, Firebase must be installed through CocoaPods instead of the Swift
  // Package Manager.
  ['@react-native-firebase/app', { ios: { disableSPM: true } }],
  '@react-native-firebase/crashlytics',
  [
    'airship-expo-plugin',
    {
      android: { icon: `${images}/ic_notification.png` },
      ios: { mode: isProduction ? 'production' : 'development' },
    },
  ],
  '@contentsquare/react-native-bridge',
  './scripts/kits/withOurAndroid',
  [
    '@config-plugins/react-native-branch',
    { apiKey: settings.BRANCH_KEY, iosUniversalLinkDomains: linkServiceHosts },
  ],
];

const app: ExpoConfig = {
  name: 'VeDezoZaz',
  slug: 'vedezozaz',
  scheme: 'vedezozaz',
  version,
  orientation: 'portrait',
  // The app has no dark theme. On Android, expo-system-ui also applies this to dialogs and web
  // pages.
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  icon: `${images}/app-icon.png`,
  web: { bundler: 'metro', output: 'single', name: displayName, favicon: `${images}/favicon.png` },
  ios: {
    bundleIdentifier: 'com.vedezozaz.app',
    buildNumber: settings.BUILD_NUMBER,
    googleServicesFile: accountFiles.GOOGLE_SERVICES_PLIST,
    associatedDomains: hasKits
      ? [...siteHosts, ...linkServiceHosts].map((host) => `applinks:${host}`)
      : undefined,
    // The app only uses encryption that Apple exempts from export documents, such as https. Without
    // this answer, App Store Connect asks for it with every build.
    config: { usesNonExemptEncryption: false },
    // Web pages in the app may ask for these permissions. iOS also asks for some by itself, when the
    // customer long-presses a picture or a phone number. Without a description, it ends the app. The
    // App Store requires the last two, because the kits contain code that could ask for them.
    infoPlist: {
      NSCameraUsageDescription: 'To take a photo when a page asks you for one.',
      NSMicrophoneUsageDescription: 'To record sound when a page asks you for a video.',
      NSPhotoLibraryAddUsageDescription: 'To save a picture from a page to your photos.',
      NSContactsUsageDescription: 'To save a phone number from a page to your contacts.',
      NSPhotoLibraryUsageDescription: 'To choose a photo when a page asks you for one.',
      NSLocationWhenInUseUsageDescription:
        'To show what is near you when a page asks where you are.',
      // Without it, `canOpenURL` rejects links to the App Store, and “Update now” does nothing.
      LSApplicationQueriesSchemes: ['itms-apps'],
    },
  },
  android: {
    package: 'com.vedezozaz.app',
    versionCode: Number(settings.BUILD_NUMBER ?? 1),
    googleServicesFile: accountFiles.GOOGLE_SERVICES_JSON,
    // A backup would contain the customer's data and the cookies of their web pages.
    allowBackup: false,
    // Needed by the web pages on which customers prove their identity.
    permissions: [
      'android.permission.CAMERA',
      'android.permission.RECORD_AUDIO',
      'android.permission.MODIFY_AUDIO_SETTINGS',
    ],
    // Libraries and the project template request these permissions, but the app does not need them.
    // Do not block WRITE_EXTERNAL_STORAGE: up to Android 9, downloads from web pages need it.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
    ],
    intentFilters: [
      // Only claim the paths that belong to the app. If the app claimed the whole site, pages that
      // it opens in the browser would open in the app again.
      ...siteHosts.map((host) => openLinksTo(host, ['/app/', '/extendersetup'])),
      ...linkServiceHosts.map((host) => openLinksTo(host)),
    ],
    adaptiveIcon: {
      foregroundImage: `${images}/app-icon-foreground.png`,
      backgroundColor: '#FFFFFF',
    },
  },
  plugins: [
    ['./scripts/withDisplayName', displayName],
    './scripts/withIncomingLinks',
    './scripts/withOurManifest',
    './scripts/withoutStoredResponses',
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-font',
    'expo-web-browser',
    './scripts/withSplashScreen',
    [
      'expo-splash-screen',
      { image: `${images}/orvo-logo.png`, imageWidth: 90, backgroundColor: '#FFFFFF' },
    ],
    [
      'expo-build-properties',
      // On iOS 27, apps without scene support crash at launch. Remove this setting when upgrading
      // to Expo SDK 58, which always enables scene support.
      {
        ios: { enableSceneSupport: true, ...(hasKits && kitFrameworks) },
        // The stand-in has no https, and Android blocks plain http in release builds.
        android: { usesCleartextTraffic: !isProduction },
      },
    ],
    ...(hasKits ? kitPlugins : ['./scripts/kits/withoutKits']),
  ],
  extra: { settings },
};

export default app;
