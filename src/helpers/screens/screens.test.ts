import {
  formatFullPodKeyForAdobeAnalytics,
  getScreenConfig,
  type ScreenKey,
  ScreenNames,
  ScreenRegistry,
} from '.';

test('only variants of the same screen share a route', () => {
  const routes = Object.values(ScreenNames);
  expect(routes.filter((route, index) => routes.indexOf(route) !== index)).toEqual([
    ScreenNames.CORV_DEVICE_PRIORITISATION_SUCCESS,
    ScreenNames.CORV_PRIORITISATION_ISSUE_CONNECTED_TO_POD,
    ScreenNames.CORV_PRIORITISATION_ISSUE_WEAK_SIGNAL,
  ]);
});

test.each<[ScreenKey, string, string]>([
  ['HOME_SCREEN', 'zuviz3.homePage', 'home-screen'],
  ['CORV_PAUSE_DEVICE_SCREEN', 'corv.pauseDevice.screen', 'pause-device'],
  ['LABS_FEATURES', 'zuviz3.labsfeatures.screen', 'labsfeatures-screen'],
  ['CORV_MODAL_NAVIGATOR', 'corvModal.navigator', 'corvModal-navigator'],
  ['CORV_ONBOARDING_ERROR_SCREEN', 'oops', 'oops'],
  [
    'CORV_EXTEND_ISSUE_WEAK_SIGNAL',
    'corv.devicePrioritisation.issues',
    'manage-device-prioritisation-poor-wifi-connection',
  ],
])('%s has the right keys for content and analytics', (key, cmsKey, analyticsKey) => {
  expect(getScreenConfig(ScreenRegistry[key])).toMatchObject({ cmsKey, analyticsKey });
});

test('changing a config does not change the registry', () => {
  const { analyticsSections } = getScreenConfig(ScreenRegistry.CORV_POD_RENAME_MODAL);
  Object.assign(analyticsSections, { renamePod: 'changed' });
  expect(ScreenRegistry.CORV_POD_RENAME_MODAL.analyticsSections.renamePod).toBe('rename-pod');
});

test.each([
  ['zuviz3.simpleContent.introPod', 'zuviz3-simple-content-intro-pod'],
  ['aBcD.offer2You', 'a-bc-d-offer2you'],
])('in analytics, the pod %s is called %s', (key, name) => {
  expect(formatFullPodKeyForAdobeAnalytics(key)).toBe(name);
});
