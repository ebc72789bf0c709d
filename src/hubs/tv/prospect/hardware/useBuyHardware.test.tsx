import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import Toast from 'react-native-toast-message';
import { refetchAll } from 'testing/refetchAll';
import { renderInApp } from 'testing/renderInApp';
import type { WebPageParams } from 'webPages/screens/webPageParams';
import { TVScreenProspectHardware } from './TVScreenProspectHardware';

test('confirms an order once, also if it is booked while the customer looks at the devices again', async () => {
  const show = jest.spyOn(Toast, 'show');
  const name = ScreenNames.TV_PROSPECT_HARDWARE;
  const { navigation, persona, queryClient } = renderInApp(null, {
    as: 'owen',
    routes: [{ name, component: TVScreenProspectHardware }, { name: ScreenNames.WEB_VIEW_MODAL }],
    opens: { name },
  });
  const getScreen = () => navigation.getCurrentRoute()?.name;

  fireEvent.press(await screen.findByText('Buy now'));
  const { hasPurchasedZELTRef }: WebPageParams = navigation.getCurrentRoute()?.params ?? {};
  Object.assign(hasPurchasedZELTRef ?? {}, { current: true });
  act(() => navigation.goBack());
  expect(getScreen()).not.toBe(name);
  expect(show).toHaveBeenCalledTimes(1);

  act(() => navigation.navigate(name));
  await screen.findByText('Buy now');
  Object.assign(persona.me.portfolio ?? {}, { zelt: true });
  await refetchAll(queryClient);
  await waitFor(() => expect(getScreen()).not.toBe(name));
  expect(show).toHaveBeenCalledTimes(1);
});
