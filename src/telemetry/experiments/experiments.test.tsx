import { act, waitFor } from '@testing-library/react-native';
import { fetchFirebase } from 'config/remote';
import { endSignIn } from 'core/session/currentSignIn';
import { selectExperiments } from 'core/store/experimentationSlice';
import { updateConsent } from 'core/store/userSlice';
import { ScreenNames } from 'helpers/screens';
import { changeAppState } from 'platform/appState/memory';
import { remoteValues } from 'platform/remoteConfig/memory';
import { useState } from 'react';
import { renderInApp } from 'testing/renderInApp';
import { signInTo } from 'testing/signInTo';
import { ExperimentAudiences, ExperimentNames } from './ExperimentNames';
import { experimentFlags } from './experimentFlags';
import { allExperiments, fetchExperiments } from './fetchExperiments';
import { useExperiment } from './useExperiment';
import { useExperimentWithAudience } from './useExperimentWithAudience';
import { useRefetchExperiments } from './useRefetchExperiments';

const name = ExperimentNames.ENABLE_MY_ORDERS_EXPERIMENT;
const agreed = { 'adobe-analytics': true, optimizely: true };
const fetchAll = () => fetchExperiments({ input: allExperiments });
const trackExperiment = jest.fn();

function Screen({ useResult, result }: { useResult(): unknown; result: { current?: unknown } }) {
  result.current = useResult();
  return null;
}

function renderWithHook<Result>(useResult: () => Result, consents = agreed) {
  const result: { current?: Result } = {};
  const app = renderInApp(<Screen useResult={useResult} result={result} />, {
    user: { consents },
    spies: { trackExperiment },
    routes: [{ name: ScreenNames.TV_SCREEN }],
  });
  return { ...app, result };
}

/** Returns a list that collects the inputs of all later gateway requests. */
function recordInputs() {
  const inputs: unknown[] = [];
  const originalFetch = fetch;
  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    inputs.push((await request.clone().json()).variables.input);
    return originalFetch(request);
  };
  return inputs;
}

beforeEach(() => {
  jest.restoreAllMocks();
  trackExperiment.mockClear();
  for (const key of Object.keys(remoteValues)) delete remoteValues[key];
});

test('every experiment is documented in `experimentFlags`', () => {
  expect(Object.values(experimentFlags).map(({ key }) => key)).toEqual(
    Object.values(ExperimentNames),
  );
});

describe.each([
  ['a stored decision', () => useExperiment(name)],
  [
    'a decision for an audience',
    () => useExperimentWithAudience({ name, audience: ExperimentAudiences.IN_FLIGHT_ORDERS }),
  ],
])('an experiment with %s', (_, useDecision) => {
  const refused = { ...agreed, optimizely: false };
  test.each([
    ['is on and is reported', {}, agreed, true, 1],
    [
      'is off and is not reported if the experiment is disabled',
      { disabled_experiments: `["${name}", "", 3]` },
      agreed,
      false,
      0,
    ],
    [
      'is on if the list of disabled experiments is invalid',
      { disabled_experiments: name },
      agreed,
      true,
      1,
    ],
    ['is on but is not reported without consent', {}, refused, true, 0],
    [
      'is reported without consent if none is required',
      { require_user_consent_to_view_experiments: false },
      refused,
      true,
      1,
    ],
  ])('%s', async (_, settings, consents, isDecisionOn, reports) => {
    Object.assign(remoteValues, settings);
    const { store, result } = renderWithHook<ReturnType<typeof useDecision>>(useDecision, consents);
    await act(() => store.dispatch(fetchAll()));
    await waitFor(() => expect(result.current).toMatchObject({ decision: 'on', isDecisionOn }));
    const report = [expect.objectContaining({ experimentName: name, decision: 'on' }), true];
    expect(trackExperiment.mock.calls).toEqual(Array(reports).fill(report));
  });

  test('ends on the open screen when the operator disables it', async () => {
    const { store, result } = renderWithHook<ReturnType<typeof useDecision>>(useDecision);
    await act(() => store.dispatch(fetchAll()));
    await waitFor(() => expect(result.current).toMatchObject({ isDecisionOn: true }));
    remoteValues.disabled_experiments = [name];
    await act(fetchFirebase);
    expect(result.current).toMatchObject({ isDecisionOn: false });
  });
});

test('an experiment for another situation is off and is not reported, even if its decision is cached', async () => {
  const { store, result } = renderWithHook(
    () => {
      const [enabled, setEnabled] = useState(true);
      return { setEnabled, ...useExperimentWithAudience({ name, enabled }) };
    },
    { ...agreed, optimizely: false },
  );
  await waitFor(() => expect(result.current?.isDecisionOn).toBe(true));
  act(() => result.current?.setEnabled(false));
  act(() => void store.dispatch(updateConsent(agreed)));
  expect(result.current).toMatchObject({ decision: undefined, isDecisionOn: false });
  expect(trackExperiment).not.toHaveBeenCalled();
});

test('a covered screen reports the exposure only when it comes into focus', async () => {
  const { store, navigation } = renderWithHook(() => useExperiment(name));
  act(() => navigation.navigate(ScreenNames.TV_SCREEN));
  await act(() => store.dispatch(fetchAll()));
  expect(trackExperiment).not.toHaveBeenCalled();
  act(() => navigation.goBack());
  expect(trackExperiment).toHaveBeenCalledTimes(1);
});

test('the decision for an audience outlives later fetches of all experiments', async () => {
  // The stand-in returns "off" for the wrong audience, and "on" if there is none.
  const audience = ExperimentAudiences.HAS_UNREAD_MESSAGES;
  const { store, result } = renderWithHook(() => {
    const { decision } = useExperimentWithAudience({ name, audience });
    return [decision, useExperiment(name)?.decision];
  });
  await waitFor(() => expect(result.current).toEqual(['off', undefined]));

  await act(() => store.dispatch(fetchAll()));
  await act(() => store.dispatch(fetchAll()));
  expect(result.current).toEqual(['off', 'off']);
  const reports = trackExperiment.mock.calls.map(([{ decision }]) => decision);
  expect(reports).toEqual(['off', 'off', 'off']);
});

test.each([
  ['["PORTFOLIO"]', { populators: ['PORTFOLIO'] }],
  ['[]', undefined],
  ['PORTFOLIO', undefined],
])('sends the populators %s as the audience %j', async (text, audience) => {
  remoteValues.feature_flag_enable_experiment_populators = true;
  remoteValues.active_experiment_populators = text;
  const { store } = signInTo();
  const inputs = recordInputs();
  await store.dispatch(fetchAll());
  expect(inputs).toEqual([{ project: 'MY_ORVO_APP', experimentNames: [], audience }]);
  expect(selectExperiments(store.getState())).toHaveLength(14);
});

test('keeps the stored decisions if the request fails', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { store, standIn } = signInTo();
  await store.dispatch(fetchAll());
  standIn.faults.set('gateway', { status: 503 });
  await store.dispatch(fetchAll());
  const { status, error, experiments } = store.getState().experimentation;
  expect([status, error, experiments?.length]).toEqual([
    'rejected',
    expect.stringContaining('503'),
    14,
  ]);
});

test.each([{}, { status: 503 }])(
  'ignores a response that arrives after a sign-out (%j)',
  async (fault) => {
    const { store, standIn } = signInTo();
    standIn.faults.set('gateway', { delay: 20, ...fault });
    const late = store.dispatch(fetchAll());
    await waitFor(() => expect(store.getState().experimentation.status).toBe('pending'));
    const before = store.getState().experimentation;
    endSignIn();
    await late;
    expect(store.getState().experimentation).toBe(before);
  },
);

test('refetches decisions when the customer returns after half an hour', async () => {
  remoteValues.feature_flag_enable_experiments = true;
  remoteValues.enable_refetch_experiments = true;
  const { store } = renderWithHook(useRefetchExperiments);
  await act(() => store.dispatch(fetchAll()));
  const inputs = recordInputs();
  const returnAfter = (minutes: number) => {
    const { lastUpdated = 0 } = store.getState().experimentation;
    jest.spyOn(Date, 'now').mockReturnValue(lastUpdated + minutes * 60_000);
    return act(async () => changeAppState(true));
  };

  await returnAfter(29.9);
  expect(store.getState().experimentation.status).toBe('fulfilled');
  await returnAfter(30);
  await waitFor(() => expect(inputs).toEqual([{ ...allExperiments, trackDecisions: false }]));
});
