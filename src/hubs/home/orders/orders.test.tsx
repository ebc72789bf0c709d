import { act, screen } from '@testing-library/react-native';
import { remoteValues } from 'platform/remoteConfig/memory';
import { Text } from 'react-native';
import { ExperimentNames } from 'telemetry/experiments/ExperimentNames';
import { renderInApp } from 'testing/renderInApp';
import { SCHEDULED_VISITS_ID } from '../guidance/highlights';
import type { CustomerGuidanceProps } from '../guidance/tiles';
import { shouldTrackOrders, useOrderTrackingData } from './useOrderTrackingData';

const order = (...types: string[]) => ({
  title: null,
  events: types.map((type) => ({ type, subtype: null, visit: null })),
});
const nothingMoved = { orders: false, visits: false };
const visitsMoved = { orders: false, visits: true };

test.each([
  ['no tile without orders', [], nothingMoved, false],
  ['a tile for a visit', [order('VISIT')], nothingMoved, true],
  [
    'no tile for visits that are shown as updates',
    [order('VISIT', 'Visit'), order()],
    visitsMoved,
    false,
  ],
  ['a tile if one of them is a delivery', [order('VISIT'), order('DELIVERY')], visitsMoved, true],
  ['a tile for an order without events', [{ title: null, events: null }], visitsMoved, true],
  [
    'no tile for orders that are shown as updates',
    [order('DELIVERY')],
    { orders: true, visits: false },
    false,
  ],
])('Home has %s', (_, orders, moved, isShown) => {
  expect(shouldTrackOrders(orders, moved)).toBe(isShown);
});

const visit = [{ id: SCHEDULED_VISITS_ID }] as CustomerGuidanceProps[];
type Facts = { updates?: typeof visit; isOff?: boolean; decision?: string };

function Visit({ updates = [] }: Facts) {
  const { isLoading, enableOrderTrackingTile } = useOrderTrackingData(updates);
  return !isLoading && <Text>{enableOrderTrackingTile ? 'a tile' : 'no tile'}</Text>;
}

test.each<[string, string, Facts]>([
  ['no tile', 'among the updates', { updates: visit }],
  [
    'no tile',
    'among the updates, if the stored decision is for another audience',
    { updates: visit, decision: 'off' },
  ],
  ['no tile', 'moved to the updates by the experiment', { decision: 'on' }],
  ['a tile', 'among the updates, which are switched off', { updates: visit, isOff: true }],
])('Home has %s for a visit that is %s', async (tile, _, { updates, isOff, decision }) => {
  remoteValues.show_customer_guidance_feature = !isOff;
  const { store } = renderInApp(<Visit updates={updates} />);
  const experimentName = ExperimentNames.ENABLE_SCHEDULED_VISITS_EXPERIMENT;
  const payload = decision && [{ experimentName, decision }];
  act(() => void store.dispatch({ type: 'experimentation/fetchExperiments/fulfilled', payload }));
  expect(await screen.findByText(tile)).toBeOnTheScreen();
});
