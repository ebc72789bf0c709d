import { act, fireEvent, screen } from '@testing-library/react-native';
import { DISMISSED_PARTY_ID_ACCOUNT_LINKING_FLOW } from 'core/session/userStorageKeys';
import { clearPartyId, setAuth } from 'core/store/authSlice';
import { ScreenNames } from 'helpers/screens';
import { storage } from 'platform/storage';
import { useContext } from 'react';
import { Text } from 'react-native';
import { renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../stand-in/createStandIn';
import { AccountLinkingGate, SetLinkingDismissed } from './AccountLinkingGate';

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 200)));

function Dismiss() {
  const setIsDismissed = useContext(SetLinkingDismissed);
  return <Text onPress={() => setIsDismissed(true)}>Dismiss</Text>;
}

async function startUnlinked(as: string, standIn = createStandIn()) {
  const invited = jest.fn();
  const { store, navigation } = renderInApp(
    <AccountLinkingGate>
      <Dismiss />
    </AccountLinkingGate>,
    {
      as,
      standIn,
      routes: [{ name: ScreenNames.PARTY_ID_ACCOUNT_LINKING_NAVIGATOR }],
      spies: { trackHub: invited },
    },
  );
  act(() => void store.dispatch(clearPartyId()));
  await settle();

  async function renewToken() {
    act(() => void store.dispatch(setAuth({ oAuth2Tokens: standIn.sessions.issue(as) })));
    await settle();
  }
  return { invited, renewToken, close: () => act(() => navigation.goBack()) };
}

afterEach(() => storage.removeItem(DISMISSED_PARTY_ID_ACCOUNT_LINKING_FLOW));

test('a new token shows the invitation again, unless it is open or has been dismissed', async () => {
  const { invited, renewToken, close } = await startUnlinked('jamie');
  await renewToken();
  expect(invited.mock.calls).toEqual([['onboarding', '<untitled>']]);

  close();
  await renewToken();
  expect(invited).toHaveBeenCalledTimes(2);

  close();
  fireEvent.press(screen.getByText('Dismiss'));
  await settle();
  await renewToken();
  expect(invited).toHaveBeenCalledTimes(2);
});

test('does not invite a customer if the stored dismissal cannot be read', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('Locked'));
  expect((await startUnlinked('jamie')).invited).not.toHaveBeenCalled();
  jest.restoreAllMocks();
});

test('does not invite a customer who still has to verify their email address', async () => {
  expect((await startUnlinked('priya')).invited).not.toHaveBeenCalled();
});

test('does not invite a customer while their pending actions are unknown', async () => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { when: 'primeAuthorization', status: 503 });
  expect((await startUnlinked('jamie', standIn)).invited).not.toHaveBeenCalled();
});

test('does not invite a customer if editors have withdrawn the invitation', async () => {
  const standIn = createStandIn();
  standIn.content.withdraw('zuviz3.partyIdAccountLinking.modal.setupYourAccount');
  expect((await startUnlinked('jamie', standIn)).invited).not.toHaveBeenCalled();
});
