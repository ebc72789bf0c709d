import { ScreenNames } from 'helpers/screens';
import { getDeeplinkConfiguration } from './deeplinkConfiguration';
import { getAddress } from './getAddress';

const { screens } = getDeeplinkConfiguration();

const tv = {
  name: ScreenNames.TAB_NAVIGATOR,
  state: {
    index: 1,
    routes: [
      { name: ScreenNames.HOME_NAVIGATOR },
      { name: ScreenNames.TV_NAVIGATOR, state: { routes: [{ name: ScreenNames.TV_SCREEN }] } },
      { name: ScreenNames.VIP_SCREENS_NAVIGATOR },
    ],
  },
};

const inModal = (name: string, navigator: string = ScreenNames.MODAL_NAVIGATOR) => ({
  name: navigator,
  state: { routes: [{ name }] },
});

test.each([
  ['the open tab', [tv], '/app/tab/tv'],
  ['tabs that have not mounted', [{ name: ScreenNames.TAB_NAVIGATOR }], '/app/tab'],
  ['a modal', [tv, { name: ScreenNames.ACCOUNT_MANAGEMENT_NAVIGATOR }], '/app/myaccount'],
  ['a modal without an address', [tv, { name: ScreenNames.WEB_VIEW_MODAL }], '/app/tab/tv'],
  [
    'a screen that needs params',
    [tv, { name: ScreenNames.DYNAMIC_ARTICLE_DEEPLINK }],
    '/app/tab/tv',
  ],
  ['a web page among the modals', [tv, inModal(ScreenNames.DYNAMIC_WEBVIEW)], '/app/tab/tv'],
  [
    'a modal with a path of its own',
    [tv, inModal(ScreenNames.CORV_ONBOARDING_NAVIGATOR)],
    '/app/broadband/setup/hub',
  ],
  [
    'a page of a flow',
    [tv, inModal(ScreenNames.CONVERT_TO_ESIM, ScreenNames.ESIM_MODAL)],
    '/app/esim/convert',
  ],
  [
    'a page of that flow without an address',
    [tv, inModal(ScreenNames.SEAMLESS_ACTIVATION_QR, ScreenNames.ESIM_MODAL)],
    '/app/tab/tv',
  ],
])('returns the right path for %s', (_, routes, address) => {
  expect(getAddress({ routes }, screens)).toBe(address);
});
