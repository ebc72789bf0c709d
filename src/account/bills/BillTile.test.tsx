import { act, fireEvent, screen } from '@testing-library/react-native';
import type { BillingAccountType } from 'core/gateway/schema';
import { ScreenNames } from 'helpers/screens';
import { ExperimentNames } from 'telemetry/experiments/ExperimentNames';
import { renderInApp } from 'testing/renderInApp';
import { BillTile } from './BillTile';

const portfolio = { hasBroadband: true };
const findTile = () => screen.findByTestId('bill-snippet-utility-tile');

test.each<[string, BillingAccountType, string, string]>([
  ['amara', 'triplePlay', 'on', '/bill/tv-broadband-talk'],
  ['amara', 'mobile', 'on', '/bill/mobile'],
  ['amara', 'mobile', 'off', '/bill'],
  ['niamh', 'mobile', 'off', '/bill/mobile'],
  ['niamh', 'triplePlay', 'off', '/bill'],
])('for %s, the %s bill with the experiment %s opens %s', async (as, type, decision, path) => {
  const tile = <BillTile account={{}} portfolio={portfolio} billingAccountType={type} />;
  const { store, unhandledActions } = renderInApp(tile, { as });
  const experimentName = ExperimentNames.ENABLE_DIRECT_URL_IN_BILL_TILE;
  const payload = [{ experimentName, decision }];
  act(() => void store.dispatch({ type: 'experimentation/fetchExperiments/fulfilled', payload }));

  fireEvent.press(await findTile());
  expect(unhandledActions).toMatchObject([
    { name: ScreenNames.WEB_VIEW_MODAL, params: { url: expect.stringMatching(`${path}$`) } },
  ]);
});

test('links to an explanation before the first bill', async () => {
  const { unhandledActions } = renderInApp(
    <BillTile account={{ bills: [] }} portfolio={portfolio} billingAccountType="triplePlay" />,
  );
  fireEvent.press(await screen.findByText('Learn more about your first bill'));
  expect(unhandledActions).toMatchObject([
    { params: { screen: ScreenNames.BILL_FLUCTUATION_MODAL } },
  ]);
});
