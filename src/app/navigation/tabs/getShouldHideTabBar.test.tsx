import { ScreenNames } from 'helpers/screens';
import { getShouldHideTabBar } from './getShouldHideTabBar';

const hub = { name: ScreenNames.BROADBAND_HUB_SCREEN };
const setUp = { name: ScreenNames.CORV_POD_NAVIGATOR };

test.each([
  ['a hub that has not rendered yet', {}, false],
  ['the hub', { state: { routes: [hub] } }, false],
  ['setup on top of the hub', { state: { index: 1, routes: [hub, setUp] } }, true],
  ['setup that a link asks for, but that is not open', { params: { screen: setUp.name } }, false],
])('shows or hides the tab bar for %s', (_, tab, isHidden) => {
  expect(getShouldHideTabBar({ key: 'tab', name: ScreenNames.BROADBAND_NAVIGATOR, ...tab })).toBe(
    isHidden,
  );
});
