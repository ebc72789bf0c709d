import { readFileSync } from 'node:fs';
import { gunzipSync } from 'node:zlib';
import { dependencies } from '../package.json';

const archive =
  'node_modules/expo-modules-core/prebuilds/output/release/xcframeworks/ExpoModulesCore.tar.gz';

// With any other version, the build succeeds, but iPhones end the app at each launch.
test('Expo’s compiled code for iPhones was made for our version of React Native', () => {
  const code = gunzipSync(readFileSync(archive)).toString('latin1');
  const versions = code.matchAll(/\/react\/([\d.]+)\/release\//g);
  expect([...new Set([...versions].map(([, version]) => version))]).toEqual([
    dependencies['react-native'],
  ]);
});
