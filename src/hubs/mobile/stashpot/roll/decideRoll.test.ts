import { decideRoll, type Facts } from './decideRoll';

const loaded = { isLoading: false, isError: false };
const ready: Facts = {
  progress: 'initial',
  isMoving: false,
  balance: loaded,
  isBalanceFetching: false,
  hasEnoughData: true,
  areOptionsFetching: false,
  areOptionsUnusable: false,
};
const nothingLoads: Partial<Facts> = {
  balance: { isLoading: false, isError: true },
  areOptionsUnusable: true,
};

test.each<[string, Partial<Facts>, ReturnType<typeof decideRoll>]>([
  ['everything loaded', {}, 'initial'],
  ['no balance yet', { balance: { isLoading: true, isError: false } }, 'loading'],
  ['no options yet', { areOptionsFetching: true }, 'loading'],
  ['a refresh of the balance behind the choice', { isBalanceFetching: true }, 'initial'],
  ['a roll of an earlier sheet', { isMoving: true, ...nothingLoads }, 'loading'],
  ['a failed balance', { ...nothingLoads, areOptionsFetching: true }, 'error'],
  [
    'no options, with a new balance on its way',
    { areOptionsUnusable: true, isBalanceFetching: true },
    'loading',
  ],
  ['no options', { areOptionsUnusable: true }, 'error'],
  [
    'too little saved, so no options',
    { hasEnoughData: false, areOptionsFetching: true },
    'restricted',
  ],
  ['a roll in flight', { progress: 'rolling', isMoving: true }, 'rolling'],
  ['a success that leaves too little', { progress: 'success', hasEnoughData: false }, 'success'],
  ['a success whose refresh fails', { progress: 'success', ...nothingLoads }, 'success'],
  ['a failed roll, with the network gone', { progress: 'failed', ...nothingLoads }, 'failed'],
])('%s', (_, facts, view) => {
  expect(decideRoll({ ...ready, ...facts })).toBe(view);
});
