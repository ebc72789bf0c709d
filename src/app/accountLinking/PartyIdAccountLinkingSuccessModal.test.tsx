import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { clearPartyId } from 'core/store/authSlice';
import { ScreenNames } from 'helpers/screens';
import { renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../stand-in/createStandIn';
import { LINKING_PAGE } from './linkingSuccess';
import { PartyIdAccountLinkingSuccessModal } from './PartyIdAccountLinkingSuccessModal';

const name = ScreenNames.PARTY_ID_ACCOUNT_LINKING_SUCCESS_MODAL;

test.each([
  ['the button', () => screen.findByText('Take me home')],
  ['the cross', () => screen.findByTestId('close-modal-button')],
])('after the accounts were linked, %s looks the party id up once', async (_, find) => {
  const standIn = createStandIn();
  Object.assign(standIn.personas.find('jamie') ?? {}, { partyId: 'party-jamie' });
  const { store, asked } = renderInApp(null, {
    as: 'jamie',
    standIn,
    routes: [{ name, component: PartyIdAccountLinkingSuccessModal }],
    opens: { name, params: { pageVariant: LINKING_PAGE, pod: '.success' } },
  });
  store.dispatch(clearPartyId());
  fireEvent.press(await find());
  await waitFor(() => expect(store.getState().auth.tokens?.partyID).toBe('party-jamie'));
  screen.unmount();
  expect(asked.filter((path) => path.includes('party_id'))).toHaveLength(1);
});
