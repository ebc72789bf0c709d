import { getLoadState } from './getLoadState';

const noData = { isError: false, isFetching: true, isFetched: false };
const failed = { isError: true, isFetching: false, isFetched: true };

test.each([
  ['the first request', noData, 'isLoading isFirstLoad'],
  ['a first request while offline', { ...noData, isFetching: false }, 'isLoading isFirstLoad'],
  ['a failed request', failed, 'isError'],
  ['a retry', { ...noData, isFetched: true }, 'isLoading'],
  ['a retry after `select` has thrown', { ...failed, isFetching: true }, 'isLoading'],
  ['a failed refresh', { ...failed, data: null }, ''],
])('reports the state of %s', (_, query, expected) => {
  const state = Object.entries(getLoadState(query)).flatMap(([name, holds]) => (holds ? name : []));
  expect(state.join(' ')).toBe(expected);
});
