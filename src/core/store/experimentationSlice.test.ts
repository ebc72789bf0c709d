import {
  selectCheckUpdateRequired,
  selectExperimentNames,
  setExperimentDecision,
} from './experimentationSlice';
import { setupStore } from './setupStore';

const outcome = (name: string, payload?: unknown) => ({
  type: `experimentation/fetchExperiments/${name}`,
  payload,
});

beforeEach(() => jest.useFakeTimers());

test('decisions need an update after half an hour', () => {
  const store = setupStore();
  const isDue = () => selectCheckUpdateRequired(store.getState());
  expect(isDue()).toBe(false);

  store.dispatch(outcome('fulfilled', []));
  jest.advanceTimersByTime(30 * 60_000 - 1000);
  expect(isDue()).toBe(false);
  jest.advanceTimersByTime(1000);
  expect(isDue()).toBe(true);
});

test('keeps the decisions after a failed fetch, and accepts an empty response', () => {
  const store = setupStore();
  store.dispatch(outcome('fulfilled', [{ experimentName: 'badge', decision: 'off' }]));
  store.dispatch(outcome('pending'));
  store.dispatch(outcome('rejected', 'No network'));
  store.dispatch(setExperimentDecision({ experimentName: 'badge', decision: 'on' }));
  store.dispatch(setExperimentDecision({ experimentName: 'unknown', decision: 'on' }));
  expect(store.getState().experimentation).toMatchObject({
    status: 'rejected',
    error: 'No network',
    experiments: [{ experimentName: 'badge', decision: 'on' }],
  });

  store.dispatch(outcome('fulfilled'));
  expect(selectExperimentNames(store.getState())).toEqual([]);
});
