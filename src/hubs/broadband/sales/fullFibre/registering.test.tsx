import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setUser } from 'core/store/userSlice';
import { mutationErrorAlertDialog } from 'design/status/mutationErrorAlertDialog';
import { UserConsentTypes } from 'helpers/consents';
import { ScreenNames } from 'helpers/screens';
import { useEffect } from 'react';
import { BackHandler } from 'react-native';
import { useTarget } from 'telemetry/personalisation/useTarget';
import { backPress } from 'testing/backPress';
import { renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../../../stand-in/createStandIn';
import { FullFibreRegisteredScreen } from './FullFibreRegisteredScreen';
import { FullFibreScreen } from './FullFibreScreen';

jest.mock('design/status/mutationErrorAlertDialog');

const consenting = (isGiven: boolean) => ({
  consents: { [UserConsentTypes.AdobeTarget]: isGiven },
});

function Personalised() {
  const { setTargetData } = useTarget();
  useEffect(() => void setTargetData(true), [setTargetData]);
  return <FullFibreScreen />;
}

async function open() {
  jest.mocked(mutationErrorAlertDialog).mockClear();
  const app = renderInApp(<Personalised />, { as: 'jamie', user: consenting(true) });
  await screen.findAllByText('Register my interest');
  return app;
}

const press = (pod = 'hero') =>
  fireEvent.press(
    screen.getAllByTestId(new RegExp(`${pod}.registerInterest$`), {
      includeHiddenElements: true,
    })[0] ?? screen.root,
  );

const confirmation = {
  name: ScreenNames.CORV_MODAL_NAVIGATOR,
  params: { screen: ScreenNames.FULL_FIBRE_REGISTERED_MODAL },
};

test('confirms once the interest has been registered, even if the refetch fails', async () => {
  const { standIn, persona, unhandledActions } = await open();
  // Matches only the requests that read content, not the one that registers the interest.
  standIn.faults.set('personalisation', { status: 503, when: '"default_content"}' });
  press();
  press();
  press('benefits');
  expect(unhandledActions).toEqual([]);

  await waitFor(() => expect(unhandledActions).toMatchObject([confirmation]));
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(standIn.personalisation.getAttributes(persona.trackingId)).toEqual({
    fttp_interest: 'registered',
  });
  expect(unhandledActions).toHaveLength(1);
  expect(mutationErrorAlertDialog).not.toHaveBeenCalled();
});

test('shows an error if registering fails, and allows another attempt', async () => {
  const { standIn, unhandledActions } = await open();
  standIn.faults.set('personalisation', { status: 503, when: 'fttp_interest', times: 1 });
  press();
  await waitFor(() => expect(mutationErrorAlertDialog).toHaveBeenCalled());
  expect(unhandledActions).toEqual([]);

  press();
  await waitFor(() => expect(screen.getAllByText('Check availability')).toHaveLength(2));
});

test('offers the availability check after consent is withdrawn', async () => {
  const { store } = await open();
  act(() => void store.dispatch(setUser(consenting(false))));
  expect(screen.getAllByText('Check availability')).toHaveLength(2);
});

test.each([
  ['its own button', undefined, 'close-button'],
  [
    'the close button of the header, if the CMS has no such button',
    'zuviz3.fullFibreRegistered.modal.pod.close',
    'close-modal-button',
  ],
])(
  'the confirmation can be closed while it loads, and then with %s',
  async (_, withdrawn, wayOut) => {
    const standIn = createStandIn();
    if (withdrawn) standIn.content.withdraw(withdrawn);
    renderInApp(<FullFibreRegisteredScreen />, { as: 'jamie', standIn });
    screen.getByTestId('close-modal-button');

    await screen.findByTestId('registered');
    expect(
      screen.getAllByTestId(/^close-(modal-)?button$/).map(({ props }) => props.testID),
    ).toEqual([wayOut]);
  },
);

test('Android’s back button closes the confirmation', async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const name = ScreenNames.FULL_FIBRE_REGISTERED_MODAL;
  const routes = [{ name, component: FullFibreRegisteredScreen }];
  const { navigation } = renderInApp(null, { as: 'jamie', routes });
  act(() => navigation.navigate(name));
  await screen.findByTestId('close-button');
  // Android calls the newest listener first.
  act(() => void listen.mock.calls.findLast(([, listener]) => listener(backPress)));
  expect(navigation.getCurrentRoute()?.name).toBe('test.screen');
});
