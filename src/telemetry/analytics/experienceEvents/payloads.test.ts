import { buildSettings } from 'platform/buildSettings';
import { TrackingData } from '../TrackingData';
import { format, type TileList } from '../tiles';
import { initialUserData as userData } from '../userData';
import { getBasketPayload, getDefaultPayload, getPartialViewPayload } from './payloads';

const contextData = { ...TrackingData, hubName: 'tv' };

test('every event contains the page, the app and the customer', () => {
  const known = { territory: 'roi', url: '/help', customerId: 'tracking-niamh' } as const;
  const payload = getDefaultPayload({
    contextData: { ...contextData, ...known, connectionType: 'wifi' },
    hubName: '',
    screenName: 'help',
    userData,
  });

  expect(payload._quelvar).toEqual({
    page: {
      title: 'default:help',
      locale: 'IE',
      category: 'default',
      channel: 'vedezozaz:default:help',
      viewType: 'Mobile View',
      referrer: `${buildSettings.ORVO_CONTENT_BASE_URL}/help`,
      trafficSource: 'Direct',
    },
    journey: { experimentEligibility: '' },
    marketing: { externalCampaign: '' },
    app: { buildNumber: '42', connectionType: 'wifi', environment: 'Dev', version: '10.0.0' },
    user: {
      identities: { customerID: 'tracking-niamh' },
      type: 'Prospect',
      vipStatus: '',
      loginType: 'logged_out',
      platform: 'VeDezoZaz',
      portfolioServices: userData.portfolioServices,
      productHoldingArray: [],
    },
  });
});

test.each<[string, TileList, string[]]>([
  [
    'a single tile’s position comes from its key',
    format.if(true, 'offers:p2', 'a'),
    ['offers 2 a'],
  ],
  [
    'the key of a list is not changed',
    format.each('offers:p2', [{ analyticsElement: 'a' }, undefined]),
    ['offers:p2 2 a', 'offers:p2 2 <untitled>'],
  ],
  [
    'a tile’s own position has priority',
    [{ key: 'offers', value: [{ analyticsPosition: 0 }, {}] }],
    ['offers 0 <untitled>', 'offers 2 <untitled>'],
  ],
  ['hidden tiles have no impression', [{ key: 'offers' }, ...format.if(false, 'hero', 'a')], []],
])('reports the impressions of tiles: %s', (_, tiles, expected) => {
  const { partialView } = getPartialViewPayload({ contextData, userData, tiles })._quelvar;
  expect(
    partialView.map(({ section, position, content }) => `${section} ${position} ${content}`),
  ).toEqual(expected);
});

test('a basket lists one-off items before monthly items', () => {
  const offers = [{ code: '77', reference: 'HALF_PRICE' }];
  const plan = {
    reference: 'FIBRE',
    broadbandTechnology: 'fttp',
    contract: { duration: 'P1Y6M' },
    cost: { recurring: { price: { main: 35 } } },
    offers,
  };
  const set = {
    reference: 'LUMIRA',
    action: 'ADD',
    device: { colour: { value: 'blue' } },
    cost: { oneOff: { price: { main: 699 } } },
    offers,
  };
  const basket = { monthlyItems: { items: [plan] }, oneOffItems: { items: [set] } };
  const payload = getBasketPayload({ contextData, userData, basketSummary: { sales: { basket } } });

  expect(payload._quelvar.commerce.digitalProductDetails).toEqual([
    {
      sku: 'LUMIRA',
      quantity: 1,
      colour: 'Blue',
      broadbandTechnology: '',
      provisioningAction: 'ADD',
      contractDuration: 0,
      contractPaymentPlan: 'One off upfront',
      priceInitial: 699,
      priceRecurring: 0,
      offers: [{ code: '77', description: 'HALF_PRICE' }],
    },
    {
      sku: 'FIBRE',
      quantity: 1,
      colour: '',
      broadbandTechnology: 'Fttp',
      provisioningAction: '',
      contractDuration: 18,
      contractPaymentPlan: 'Monthly',
      priceInitial: 0,
      priceRecurring: 35,
      offers: [{ code: 'HALF_PRICE', description: '' }],
    },
  ]);
});
