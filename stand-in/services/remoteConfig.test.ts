import { firebaseDefaults } from 'config/remote';
import values from '../remote-config.json';

test('the file contains only settings that the app reads', () => {
  expect(Object.keys(firebaseDefaults)).toEqual(expect.arrayContaining(Object.keys(values)));
});

test.each([
  'broadband_prospect_features',
  'broadband_prospect_features_roi',
  'umlaut_config',
] as const)('%s contains only members that the app reads', (key) => {
  const members = Object.keys(JSON.parse(firebaseDefaults[key]));
  expect(members).toEqual(expect.arrayContaining(Object.keys(values[key])));
});
