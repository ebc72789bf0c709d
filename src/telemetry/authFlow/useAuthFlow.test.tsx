import { waitFor } from '@testing-library/react-native';
import { renderInApp } from 'testing/renderInApp';
import { createStandIn } from '../../../stand-in/createStandIn';
import { ConsentContext, useConsentContext } from '../consent/useConsentContext';
import { TargetContext, useTarget } from '../personalisation/useTarget';
import { useAuthFlow } from './useAuthFlow';

const restoreConsentData = jest.fn();
const setTargetData = jest.fn();
afterEach(() => jest.clearAllMocks());

function Flow() {
  useAuthFlow(true);
  return null;
}

const WithServices = () => (
  <ConsentContext value={{ ...useConsentContext(), restoreConsentData }}>
    <TargetContext value={{ ...useTarget(), setTargetData }}>
      <Flow />
    </TargetContext>
  </ConsentContext>
);

test('loads permissions, actions, ids, consent and personalisation after a sign-in', async () => {
  const standIn = createStandIn();
  standIn.personas.find('priya')?.identity.roles?.push('guest');
  standIn.personas.find('priya')?.refused.push('SIGN_CCA');
  const { store } = renderInApp(<WithServices />, { as: 'priya', standIn });

  await waitFor(() => expect(setTargetData).toHaveBeenLastCalledWith(true));
  expect(restoreConsentData).toHaveBeenCalledTimes(1);
  expect(store.getState().user).toMatchObject({
    canAccessApp: true,
    canAccessAppOverride: false,
    canSignCCA: false,
    canAddRemoveRestoreAddOns: true,
    additionalPermissions: expect.arrayContaining([{ id: 'VIEW_BILL', authorised: true }]),
    isGuest: true,
    actions: [{ name: 'VERIFY_EMAIL' }],
    optimizelyId: expect.stringMatching(/^[\da-f-]{36}$/),
    adobeAmcvData: expect.stringContaining('|'),
  });
});

test('starts personalisation even if the pending actions cannot be loaded', async () => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', { when: 'primeAuthorization', status: 503 });
  renderInApp(<WithServices />, { standIn, user: { canAccessApp: true } });

  await waitFor(() => expect(setTargetData.mock.calls).toEqual([[true]]));
});

test('a customer without access keeps their experiment id, and gets no personalisation', async () => {
  const user = { canAccessApp: false, optimizelyId: 'from-before' };
  const { store } = renderInApp(<WithServices />, { as: 'tom', user });

  await waitFor(() => expect(setTargetData.mock.calls).toEqual([[false]]));
  expect(store.getState().user.optimizelyId).toBe('from-before');
});
