import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ScreenName } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { ESimNavigator } from 'hubs/mobile/navigation/ESimNavigator';
import Toast from 'react-native-toast-message';
import { type Options, renderInApp } from './renderInApp';

/** Opens the eSIM flow at one of its screens, as Jamie by default. */
export function renderESimFlow(first: ScreenName, params?: object, options?: Options) {
  const show = jest.spyOn(Toast, 'show').mockClear();
  const spies = { emitEvent: jest.fn(), trackPress: jest.fn(), trackScreen: jest.fn() };
  const app = renderInApp(null, {
    as: 'jamie',
    routes: [
      { name: ScreenNames.ESIM_MODAL, component: ESimNavigator },
      { name: ScreenNames.WEB_VIEW_MODAL },
    ],
    opens: { name: ScreenNames.ESIM_MODAL, params: { screen: first, params } },
    spies,
    ...options,
  });
  const getOpened = () => app.navigation.getRootState()?.routes.slice(1) ?? [];

  return {
    ...app,
    ...spies,
    /** Returns the names of the open modals, starting with the eSIM flow. */
    listModals: () => getOpened().map(({ name }) => name),
    listPages: () => getOpened()[0]?.state?.routes.map(({ name }) => name),
    listToasts: () => show.mock.calls.map(([{ text1 }]) => text1),
    async press(text: string) {
      const button = await screen.findByText(text);
      await act(async () => fireEvent.press(button));
    },
  };
}
