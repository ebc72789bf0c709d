import { CommonActions } from '@react-navigation/native';
import { ScreenNames } from 'helpers/screens';
import { getTabAction } from './screensInTabs';

const page = { screen: ScreenNames.CORV_PROFILE_DETAIL_SCREEN, params: { groupReference: 'kids' } };

test.each([
  ['by its own name', CommonActions.navigate(page.screen, page.params)],
  ['through its navigator', CommonActions.navigate(ScreenNames.CORV_SCREEN_NAVIGATOR, page)],
])('opens a home Wi-Fi screen %s, with the Broadband hub underneath', (_, action) => {
  expect(getTabAction(action)).toMatchObject({
    payload: {
      name: ScreenNames.TAB_NAVIGATOR,
      pop: true,
      params: {
        screen: ScreenNames.BROADBAND_NAVIGATOR,
        params: { screen: ScreenNames.CORV_SCREEN_NAVIGATOR, initial: false, params: page },
      },
    },
  });
});

test('opens the screen of a tab that a link names', () => {
  const place = { screen: ScreenNames.WEB_VIEW_SCREEN, params: { url: '/bill' } };
  const action = CommonActions.navigate(ScreenNames.TV_NAVIGATOR, place);
  expect(getTabAction(action)).toMatchObject({ payload: { params: { params: place } } });
});

test('passes `pop` on to the stack that contains the screen', () => {
  const action = CommonActions.navigate(page.screen, page.params, { pop: true });
  expect(getTabAction(action)).toHaveProperty('payload.params.params.params.pop', true);
});

test('opens a step of the hub’s installation from anywhere', () => {
  const step = CommonActions.navigate(ScreenNames.CORV_HUB_ONBOARDING_MODAL, {
    screenName: 'wifi',
  });
  expect(getTabAction(step)).toHaveProperty('payload.params.params', {
    initial: false,
    pop: true,
    screen: ScreenNames.CORV_ONBOARDING_NAVIGATOR,
    params: {
      screen: ScreenNames.CORV_HUB_ONBOARDING_MODAL,
      params: { screenName: 'wifi' },
      pop: false,
    },
  });
});
