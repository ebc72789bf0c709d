import { act, fireEvent, screen } from '@testing-library/react-native';
import { reportNetworkState } from 'platform/network/memory';
import { refetchAll } from 'testing/refetchAll';
import { renderInApp } from 'testing/renderInApp';
import { roll } from '../../../../../stand-in/mobile/stashpot';
import { StashpotActivityModal } from './StashpotActivityModal';
import { createTableRow } from './transactionCells';

const countRows = () => screen.queryAllByTestId('stashpot-roll-balance-cell').length;

test.each([
  [2, '+2GB', '2 gigabytes added'],
  [0, '+0GB', '0 gigabytes added'],
  [0.5, '+0.50GB', '0.50 gigabytes added'],
  [-1.25, '-1.25GB', '1.25 gigabytes removed'],
])('%s is shown as %s and announced as %s', (data, text, spoken) => {
  expect(createTableRow({ data })[0]).toMatchObject({ text, spoken });
});

test('a missing value or an invalid date leaves its cell empty', () => {
  const texts = (date: string) =>
    createTableRow({ date, newBalanceValue: 0 }).map((it) => it?.text);
  expect(texts('2024-03-05')).toEqual([undefined, '05 Mar 24', '0GB']);
  expect(texts('last week')).toEqual([undefined, undefined, '0GB']);
});

test('"View more" shows five more transactions, and a new list starts with seven again', async () => {
  const { persona, queryClient } = renderInApp(<StashpotActivityModal />);
  await screen.findByText('View more');
  for (const count of [7, 12, 17]) {
    expect(countRows()).toBe(count);
    fireEvent.press(screen.getByText('View more'));
  }
  expect(screen.queryByText('View more')).toBeNull();

  await refetchAll(queryClient);
  expect(countRows()).toBe(18);
  roll(persona.mobile, 'sim-maya', '1GB');
  await refetchAll(queryClient);
  expect(countRows()).toBe(7);
});

test('shows a message to a customer who has saved nothing', async () => {
  renderInApp(<StashpotActivityModal />, { as: 'rhys' });
  expect(await screen.findByText('You have no Stashpot activity')).toBeOnTheScreen();
});

test('without a network, says so and reports no error page', () => {
  const trackHub = jest.fn();
  renderInApp(<StashpotActivityModal />, { spies: { trackHub } });
  act(() => reportNetworkState({ type: 'none', isConnected: false, isInternetReachable: false }));
  expect(screen.getByTestId('offline-warning')).toBeOnTheScreen();
  expect(trackHub).not.toHaveBeenCalled();
});
