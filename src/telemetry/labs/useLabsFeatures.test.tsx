import { act, waitFor } from '@testing-library/react-native';
import { toggleLabsPreference } from 'core/store/labsPreferencesSlice';
import { renderInApp } from 'testing/renderInApp';
import { type LabsFeatures, useLabsFeatures } from './useLabsFeatures';

let features: LabsFeatures;

function Screen() {
  features = useLabsFeatures();
  return null;
}

async function openAsRhys() {
  const app = renderInApp(<Screen />, { as: 'rhys' });
  expect(features).toEqual({});
  await waitFor(() => expect(features).not.toEqual({}));
  return app;
}

test('returns the customer’s choice for available features only', async () => {
  const { store } = await openAsRhys();
  act(() => void store.dispatch(toggleLabsPreference('native-vendra')));
  expect(features).toEqual({ 'native-mobile-settings': true, 'native-vendra': false });
});

test.each([
  ['a failure', 503, {}],
  ['an unknown feature', 200, { 'native-vendra': true, teleport: true }],
  ['a string instead of a boolean', 200, { 'native-vendra': 'true' }],
])('after a refetch with %s, no features are available', async (_, status, body) => {
  const { standIn, queryClient } = await openAsRhys();
  standIn.faults.set('services', { status, body });
  await act(() => queryClient.refetchQueries());
  await waitFor(() => expect(features).toEqual({}));
});
