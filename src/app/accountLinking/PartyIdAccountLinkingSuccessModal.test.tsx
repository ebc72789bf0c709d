import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { clearPartyId } from 'core/store/authSlice';
import { ScreenNames } from 'helpers/screens';
import { renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../stand-in/createStandIn';
import { LINKING_PAGE } from './linkingSuccess';
import { PartyIdAccountLinkingSuccessModal } from './PartyIdAccountLinkingSuccessModal';

const name = ScreenNames.PARTY_ID_ACCOUNT_LINKING_SUCCESS_MODAL;

test('looks the party id up if the customer closes the last page with its cross', async () => {
  const standIn = createStandIn();
  Object.assign(standIn.personas.find('jamie') ?? {}, { partyId: 'party-jamie' });
  const { store } = renderInApp(null, {
    as: 'jamie',
    standIn,
    routes: [{ name, component: PartyIdAccountLinkingSuccessModal }],
    opens: { name, params: { pageVariant: LINKING_PAGE, pod: '.success' } },
  });
  store.dispatch(clearPartyId());
  fireEvent.press(await screen.findByTestId('close-modal-button'));
  await waitFor(() => expect(store.getState().auth.tokens?.partyID).toBe('party-jamie'));
});

test('Home is refreshed each time that a customer links their account', async () => {
  const { navigation, unhandledActions } = renderInApp(null, {
    routes: [{ name, component: PartyIdAccountLinkingSuccessModal }],
  });
  for (const _ of ['the first time', 'again']) {
    act(() => navigation.navigate(name, { pageVariant: LINKING_PAGE, pod: '.success' }));
    fireEvent.press(await screen.findByText('Take me home'));
    act(() => navigation.goBack());
  }
  const [first, second] = unhandledActions as { params: object }[];
  expect(first).toMatchObject({ params: { screen: ScreenNames.HOME_NAVIGATOR } });
  expect(second).toEqual(first);
  // The navigation library ignores params that it has already followed.
  expect(second?.params).not.toBe(first?.params);
});
