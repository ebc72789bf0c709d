import { screen } from '@testing-library/react-native';
import { remoteValues } from 'platform/remoteConfig/memory';
import { Text } from 'react-native';
import { renderInApp } from 'testing/renderInApp';
import { getLastCheckedText, getTransformedRagTile, shouldShowRagTile } from './ragTile';
import { useCustomerGuidanceRagTile } from './useCustomerGuidanceRagTile';

test.each([
  ['2025-03-05T09:05', 'Last checked today at 9:05 am. '],
  ['2025-03-04T23:59', 'Last checked on 04/03/2025 at 11:59 pm. '],
  ['soon', ''],
  [undefined, ''],
])('describes when the services were checked: %s', (timestamp, text) => {
  expect(getLastCheckedText(timestamp, new Date('2025-03-05T10:00'))).toBe(text);
});

test('keeps the text of the tile if the time of the last check is unknown', () => {
  const description = '%%lastChecked%%Run a quick check.';
  const notification = { id: 'GREY', heading: 'Broadband', subheading: '', description };
  const tile = getTransformedRagTile(notification, undefined, { ragStatus: 'GREY' });
  expect(tile?.description).toBe('Run a quick check.');
});

test('one variant of the experiment shows only problems, and not a check that has failed', () => {
  const shown = (['RED', 'GREY'] as const).filter((status) => shouldShowRagTile(status, 'red'));
  expect(shown).toEqual(['RED']);
});

function Tile() {
  const { shouldShowRagTile, ragTile, isRagTileLoading } = useCustomerGuidanceRagTile();
  if (isRagTileLoading) return null;
  return <Text testID="tile">{shouldShowRagTile ? ragTile?.analyticsElement : 'none'}</Text>;
}

test.each([
  ['amara', 'none', false],
  ['niamh', 'none', true],
  ['carys', 'red-rag-status', true],
  ['moira', 'grey-rag-status', true],
  // Their status is grey, but the operator's experiment shows them only problems.
  ['sana', 'none', true],
  ['priya', 'none', true],
])('%s sees the tile: %s (takes part in the experiment: %s)', async (as, tile, isCounted) => {
  remoteValues.dynamic_service_checker = true;
  const { queryClient } = renderInApp(<Tile />, { as });

  expect(await screen.findByTestId('tile')).toHaveTextContent(tile);
  const experiments = queryClient.getQueryCache().findAll({ queryKey: ['Experiments'] });
  expect(experiments.some(({ state }) => state.data)).toBe(isCounted);
});
