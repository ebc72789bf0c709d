import { decideRoll, type Facts } from './decideRoll';

const loaded = { isLoading: false, isError: false };
const ready: Facts = {
  progress: 'initial',
  isMoving: false,
  balance: loaded,
  isBalanceFetching: false,
  isBalanceOutdated: false,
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
  ['the balance is loading', { balance: { isLoading: true, isError: false } }, 'loading'],
  ['the options are loading', { areOptionsFetching: true }, 'loading'],
  ['the balance is refetched in the background', { isBalanceFetching: true }, 'initial'],
  [
    'the balance is from before the last roll, and is being refetched',
    { isBalanceOutdated: true, isBalanceFetching: true },
    'loading',
  ],
  ['the balance is from before the last roll', { isBalanceOutdated: true }, 'error'],
  ['a roll from an earlier sheet is in flight', { isMoving: true, ...nothingLoads }, 'loading'],
  ['the balance failed to load', { ...nothingLoads, areOptionsFetching: true }, 'error'],
  [
    'there are no options, but the balance is being refetched',
    { areOptionsUnusable: true, isBalanceFetching: true },
    'loading',
  ],
  ['there are no options', { areOptionsUnusable: true }, 'error'],
  [
    'there are no options because too little is saved',
    { hasEnoughData: false, areOptionsFetching: true },
    'restricted',
  ],
  ['a roll is in flight', { progress: 'rolling', isMoving: true }, 'rolling'],
  [
    'a successful roll left too little data',
    { progress: 'success', hasEnoughData: false },
    'success',
  ],
  [
    'the refetch after a successful roll failed',
    { progress: 'success', ...nothingLoads },
    'success',
  ],
  ['a roll failed and the network is gone', { progress: 'failed', ...nothingLoads }, 'failed'],
])('chooses the view of the sheet: %s', (_, facts, view) => {
  expect(decideRoll({ ...ready, ...facts })).toBe(view);
});
