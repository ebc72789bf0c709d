import { ScreenNames } from 'helpers/screens';
import { deeplinkConfiguration } from './deeplinkConfiguration';
import { getAddress } from './getAddress';

const { screens } = deeplinkConfiguration;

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

test.each([
  ['the open tab', [tv], '/app/tab/tv'],
  ['tabs that are still to be built', [{ name: ScreenNames.TAB_NAVIGATOR }], '/app/tab'],
  ['a modal', [tv, { name: ScreenNames.ACCOUNT_MANAGEMENT_NAVIGATOR }], '/app/myaccount'],
  ['a modal without an address', [tv, { name: ScreenNames.WEB_VIEW_MODAL }], '/app/tab/tv'],
])('%s', (_, routes, address) => {
  expect(getAddress({ routes }, screens)).toBe(address);
});
