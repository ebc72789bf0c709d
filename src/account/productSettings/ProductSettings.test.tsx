import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { remoteValues } from 'platform/remoteConfig/memory';
import { type Target, useTarget } from 'telemetry/personalisation/useTarget';
import { createStandIn } from '../../../stand-in/createStandIn';
import { Personalised } from '../../../testing/Personalised';
import { type Options, renderInApp } from '../../../testing/renderInApp';
import { ProductSettings } from './ProductSettings';

const withoutPortfolio = {
  when: 'UserProfile',
  status: 200,
  body: { data: { me: { portfolio: null } }, errors: [{ path: ['me', 'portfolio'] }] },
};

function open(options: Options = {}, deal?: string) {
  const trackScreen = jest.fn();
  const app = renderInApp(
    <Personalised answers={{ productSettingsRecontract: deal }}>
      <ProductSettings route={{}} />
    </Personalised>,
    { spies: { trackScreen }, ...options },
  );
  return { ...app, trackScreen };
}

beforeEach(() => {
  remoteValues.feature_flag_enable_recontracting_component = true;
});

test('tracks the visit once, with the recommendation, and does not request a deal', async () => {
  const standIn = createStandIn();
  const action = { label: 'Add Orvo Cinema', path: '/shop/tv/cinema' };
  const product = { recommendationId: 'cinema', content: { heading: 'Orvo Cinema', action } };
  standIn.faults.set('gateway', {
    when: 'product-settings',
    status: 200,
    body: { data: { sales: { catalogue: { products: [product] } } } },
  });
  const { trackScreen, queryClient } = open({ standIn });
  await screen.findByTestId('manage-call-screening-tile');
  await waitFor(() => expect(trackScreen).toHaveBeenCalledTimes(1));
  expect(trackScreen.mock.calls[0][2][0]).toMatchObject({ key: 'nba-product-settings' });
  expect(queryClient.getQueryCache().findAll({ queryKey: ['capability-detail'] })).toMatchObject([
    { state: { status: 'pending', fetchStatus: 'idle' } },
  ]);
});

test('shows an Irish customer her deal, but no recommendation and no website filter', async () => {
  const { unhandledActions } = open({ as: 'niamh' }, 'tp_eoc');
  fireEvent.press(await screen.findByTestId('see-deal'));
  expect(unhandledActions).toMatchObject([
    {
      name: ScreenNames.WEB_VIEW_MODAL,
      params: { title: 'See my deal', testID: 'product-settings-offer-tile-recontracting-tp_eoc' },
    },
  ]);
  expect(screen.queryByText('Suggested for you')).toBeNull();
  expect(screen.queryByTestId('filter-websites-tile')).toBeNull();
});

let target: Target;

function Settings() {
  target = useTarget();
  return <ProductSettings route={{}} />;
}

test('takes part in the experiment only once it is known whether there is a deal', async () => {
  const user = { consents: { 'adobe-target': true } };
  const { queryClient } = renderInApp(<Settings />, { as: 'niamh', user });
  await screen.findByText('TV Settings');
  act(() => target.setTargetData(true));
  await screen.findByTestId('see-deal');

  const experiments = queryClient.getQueryCache().findAll({ queryKey: ['Experiments'] });
  const decided = experiments.filter(({ state }) => state.data !== undefined);
  const audience = { attributes: { context: 'recontractEligibleCustomer' } };
  expect(decided.map(({ queryKey }) => queryKey[1])).toMatchObject([{ input: { audience } }]);
});

test.each([
  ['fails', { status: 500 }],
  [
    'has no texts',
    { status: 200, body: { data: [{ attributes: { common: { heading: 'Hi' } } }] } },
  ],
  [
    'leads nowhere',
    {
      status: 200,
      body: {
        data: [
          { attributes: { common: { heading: 'Hi', body_text: 'Save', ctas: [{ text: 'See' }] } } },
        ],
      },
    },
  ],
])('still shows the settings when the deal %s', async (_, fault) => {
  const standIn = createStandIn();
  standIn.faults.set('content', { when: 'capability_detail', ...fault });
  const { queryClient } = open({ as: 'niamh', standIn }, 'tp_eoc');
  await screen.findByText('TV Settings');
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(screen.queryByTestId('recontract-banner-tile')).toBeNull();
});

test('tells customers that they have no products, without a sign-out button', async () => {
  open({ as: 'sana' });
  await screen.findByText('You do not have any products with Orvo at the moment.');
  expect(screen.queryByTestId('error-screen-logout-button')).toBeNull();
});

test('shows an error without a portfolio, and keeps the settings after a failed refetch', async () => {
  const standIn = createStandIn();
  standIn.faults.set('gateway', withoutPortfolio);
  const { queryClient } = open({ standIn });
  const retry = await screen.findByText('Try again');
  expect(screen.queryByText(/do not have any products/)).toBeNull();

  standIn.faults.clear();
  fireEvent.press(retry);
  await screen.findByText('TV Settings');

  for (const fault of [{ when: 'UserProfile', status: 500 }, withoutPortfolio]) {
    standIn.faults.set('gateway', fault);
    await act(async () => {
      await queryClient.refetchQueries({ queryKey: ['UserProfile'] });
      await new Promise((resolve) => setTimeout(resolve));
    });
    expect(screen.getByText('TV Settings')).toBeVisible();
  }
});
