import { act, waitFor } from '@testing-library/react-native';
import { setAuth } from 'core/store/authSlice';
import { remoteValues } from 'platform/remoteConfig/memory';
import { sessionReplay } from 'platform/sessionReplay';
import { recorder } from 'platform/simulation/recorder';
import { renderInApp } from 'testing/renderInApp';
import { useStartSession } from './useStartSession';

const emitEvent = jest.fn();
afterEach(() => {
  jest.clearAllMocks();
  recorder.clear();
});

function Gate() {
  useStartSession();
  return null;
}

function start(areFlagsOn: boolean) {
  remoteValues.feature_flag_enable_experiments = areFlagsOn;
  remoteValues.feature_flag_enable_contentsquare_session_replay = areFlagsOn;
  const { store } = renderInApp(<Gate />, { spies: { emitEvent } });
  return { store, getStatus: () => store.getState().experimentation.status };
}

const starts = () => emitEvent.mock.calls.filter(([name]) => name === 'app.interaction.start');

test('reports one visit, and fetches the experiments again for a new party id', async () => {
  const { store, getStatus } = start(true);
  await waitFor(() => expect(getStatus()).toBe('fulfilled'));

  const tokens = { ...store.getState().auth.tokens, partyID: 'party-new' };
  act(() => void store.dispatch(setAuth({ tokens })));
  expect(getStatus()).toBe('pending');
  await waitFor(() => expect(getStatus()).toBe('fulfilled'));

  expect(starts()).toEqual([['app.interaction.start', 'onboarding.wrapper', undefined]]);
  expect(recorder.read('sessionReplay')).toEqual([{ what: 'setDefaultMasking', details: false }]);
});

test('the app opens even if the recording service fails', async () => {
  jest.spyOn(sessionReplay, 'setDefaultMasking').mockImplementationOnce(() => {
    throw new Error('Not started');
  });
  const { getStatus } = start(true);
  await waitFor(() => expect(getStatus()).toBe('fulfilled'));
});

test('fetches no experiments and keeps recordings masked without the remote settings', async () => {
  const { getStatus } = start(false);
  await act(async () => {});

  expect(starts()).toHaveLength(1);
  expect(getStatus()).toBe('initial');
  expect(recorder.read('sessionReplay')).toEqual([]);
});
