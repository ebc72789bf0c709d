import { CommonActions } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { renderInApp } from 'testing/renderInApp';
import { useToastsAboveTabBar } from './useToastsAboveTabBar';

const name = ScreenNames.WEB_VIEW_MODAL;

function Tabs() {
  useToastsAboveTabBar();
  return null;
}

test('toasts sit above the tab bar, and at the edge of a modal that covers it', () => {
  const { navigation, store } = renderInApp(<Tabs />, {
    routes: [{ name }],
  });
  const getOffset = () => store.getState().toast.offsetBottom;
  const aboveTabBar = getOffset();
  expect(aboveTabBar).toBe(87);

  act(() => navigation.dispatch(CommonActions.navigate(name)));
  expect(getOffset()).toBe(34);
  act(() => navigation.goBack());
  expect(getOffset()).toBe(aboveTabBar);
});
