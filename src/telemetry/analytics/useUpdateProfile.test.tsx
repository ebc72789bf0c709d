import { waitFor } from '@testing-library/react-native';
import { useTrackedUserProducts } from 'core/customer/useTrackedUserProducts';
import { remoteValues } from 'platform/remoteConfig/memory';
import { renderInApp } from 'testing/renderInApp';
import { useUpdateProfile } from './useUpdateProfile';

function Profile() {
  useUpdateProfile({ userProducts: useTrackedUserProducts().data });
  return null;
}

async function open(as: string, hasConsent = true) {
  remoteValues.feature_flag_enable_aep_edge_event = 'true';
  const spies = {
    updateUser: jest.fn(),
    updateEdgeEventUserData: jest.fn(),
    emitSessionContextUpdate: jest.fn(),
  };
  const user = { consents: { 'adobe-analytics': hasConsent }, locale: 'en-GB' } as const;
  const { store } = renderInApp(<Profile />, { as, user, spies });
  const attributes = () => spies.updateUser.mock.lastCall?.[0];
  await waitFor(() => expect(attributes()?.['user:product:zelt:holdings']).toBeDefined());
  return { ...spies, store, attributes: attributes() };
}

test('reports the customer’s products and loyalty tier to analytics and the session context', async () => {
  const { attributes, updateEdgeEventUserData, emitSessionContextUpdate } = await open('amara');

  expect(attributes).toMatchObject({
    'user:product:zelt': 'false',
    'user:products:zelt:type': 'NONE',
    'user:product:zelt:status': undefined,
    'user:product:broadband': 'true',
    'user:of:myorvo:app:association': 'UNKNOWN',
    'primary:country': 'UK',
    'user:vip:tier': '200',
    'user:vip:registered': 'true',
  });
  expect(updateEdgeEventUserData).toHaveBeenLastCalledWith({
    vipStatus: 'Gold',
    userType: 'Customer',
    portfolioServices: {
      broadband: 'true',
      mobile: 'true',
      zelt: 'false',
      tv: 'true',
      talk: 'true',
    },
    productHoldings: expect.arrayContaining([
      { primaryProduct: 'true', sku: 'STB_GATEWAY_1_UHD', status: 'ACTIVE' },
    ]),
  });

  const updates = [
    { vipTier: 'Gold' },
    expect.objectContaining({ hasCorv: true, hasOrvoBrio: true, hasTalk: true, hasLumira: false }),
  ];
  expect(emitSessionContextUpdate.mock.calls).toEqual(
    expect.arrayContaining(
      updates.map((state) => ['app.data.session.update', 'test.screen', state]),
    ),
  );
});

test('a set that has been ordered but is not active yet counts as owned', async () => {
  expect((await open('euan')).attributes).toMatchObject({
    'user:products:zelt:type': 'LUMIRA',
    'user:product:zelt:status': expect.stringMatching(/^\w+=PREACTIVE$/),
  });
});

test('sets the locale of an Irish customer, and adds no data to events without consent', async () => {
  const { attributes, store, updateEdgeEventUserData } = await open('niamh', false);
  expect(attributes['primary:country']).toBe('ROI');
  expect(store.getState().user.locale).toBe('en-IE');
  expect(updateEdgeEventUserData).not.toHaveBeenCalled();
});
