// No test may depend on what another has left behind, so that tests can be added, moved and run alone.
// Each starts with nothing stored or shown, and with the settings that its file makes outside of tests.
// Spy on functions in a test or in `beforeEach`, because a spy ends with its test.
const { shownAlerts } = require('platform/alert/memory');
const { buildSettings } = require('platform/buildSettings/memory');
const { copiedSecrets, copiedTexts } = require('platform/clipboard/memory');
const { jar } = require('platform/cookies/memory');
const { device } = require('platform/device/memory');
const { encrypted } = require('platform/encryptedStorage/memory');
const { secrets } = require('platform/keychain/memory');
const { remoteValues } = require('platform/remoteConfig/memory');
const { recorder } = require('platform/simulation/recorder');
const { stored } = require('platform/storage/memory');
const { openedInBrowser } = require('platform/systemBrowser/memory');

let settings;

beforeAll(() => {
  settings = [buildSettings, device, remoteValues].map((values) => [values, { ...values }]);
});

beforeEach(() => {
  jest.clearAllMocks();
  jest.restoreAllMocks();
  for (const [values, initial] of settings) {
    for (const key of Object.keys(values)) delete values[key];
    Object.assign(values, initial);
  }
  for (const list of [shownAlerts, copiedSecrets, copiedTexts, openedInBrowser]) list.length = 0;
  for (const map of [jar, encrypted, secrets, stored]) map.clear();
  recorder.clear();
});
