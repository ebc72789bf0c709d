import type { CustomerPortfolioProduct } from 'core/gateway/schema';
import { Product } from './Product';
import { ProductsCollection } from './ProductsCollection';

/** Accepts any status, because the gateway sends some that are missing from its schema. */
const product = (reference: string, status?: string, more = {}): CustomerPortfolioProduct =>
  ({ reference, status, ...more }) as CustomerPortfolioProduct;

const line = (reference: string, status: string, connectionTechnology?: string) =>
  product(reference, status, { type: 'BROADBAND', connectionTechnology });

test('lists only products that the customer has, and statuses of all that have not ended', () => {
  const products = new ProductsCollection([
    product('HUB_NOVA', 'ACTIVE'),
    product('UHD', 'LOST'),
    product('TV_KIDS'),
    product('HD_SUB', 'CEASED'),
    product('MULTISCREEN', 'PENDING_CANCEL'),
  ]);
  expect(products.holdings).toBe('HUB_NOVA|MULTISCREEN');
  expect(products.status).toBe('HUB_NOVA=ACTIVE|UHD=LOST|MULTISCREEN=PENDING_CANCEL');
});

test.each([
  ['no broadband', [], undefined, true],
  ['a SOGEA line', [line('ORVO_FIBRE_SOGEA_40_BROADBAND', 'ACTIVE')], 'SOGEA', true],
  ['full fibre', [line('ORVO_FULL_FIBRE_500_BROADBAND', 'ACTIVE', 'ORFTTP')], 'FTTP', true],
  ['copper', [line('BB_SUPERFAST_80', 'PREACTIVE')], 'FTTC', true],
  [
    'full fibre that is not connected yet',
    [line('ORVO_FULL_FIBRE_500_BROADBAND', 'PREACTIVE', 'ORFTTP')],
    'NOT_RECOGNISED',
    false,
  ],
])('broadband technology: %s', (_, lines, technology, isKnown) => {
  const products = new ProductsCollection(lines);
  expect(products.broadbandTechnologyType).toBe(technology);
  expect(products.isBroadbandTypeKnown).toBe(isKnown);
});

test('an old hub that awaits its return is not the active hub', () => {
  const products = new ProductsCollection([
    product('HUB_ZTR40', 'CEASED', { subStatus: 'AWAITING_RETURN' }),
    product('HUB_NOVA', 'PREACTIVE'),
  ]);
  expect(products.activeHub?.reference).toBe('HUB_NOVA');
  expect(products.hasOldHubAwaitingReturn).toBe(true);
  expect(products.hasActiveZtr40).toBe(false);
  expect(products.isExistingRDKCustomer).toBe(true);
});

test.each([
  ['PENDING_CANCEL', true],
  ['ACTIVE', true],
  ['PREACTIVE_CANCELLED', false],
])('a hub on order replaces one that is %s: %s', (earlier, isReplacement) => {
  const products = new ProductsCollection([
    product('HUB_NOVA', earlier),
    product('HUB_ZTR40', 'PREACTIVE'),
  ]);
  expect(products.isExistingRDKCustomer).toBe(isReplacement);
});

test.each([
  ['PENDING_CANCEL', 'CEASED', 'HUB_NOVA', 'BB_SUPERFAST_80'],
  // The earlier line works until the new one is connected.
  ['PENDING_CANCEL', 'PREACTIVE', 'HUB_ZTR40', 'BB_SUPERFAST_80'],
  ['PENDING_CANCEL', 'ACTIVE', 'HUB_ZTR40', 'ORVO_FULL_FIBRE_500_BROADBAND'],
])(
  'with an earlier hub and line %s, and later ones %s, the customer has the hub %s and uses the line %s',
  (earlier, later, hub, used) => {
    const products = new ProductsCollection([
      product('HUB_NOVA', earlier),
      line('BB_SUPERFAST_80', earlier),
      product('HUB_ZTR40', later),
      line('ORVO_FULL_FIBRE_500_BROADBAND', later),
    ]);
    const { isHubNovaActiveOrPreactive, hasActiveZtr40 } = products;
    expect([isHubNovaActiveOrPreactive, hasActiveZtr40]).toEqual([
      hub === 'HUB_NOVA',
      hub === 'HUB_ZTR40',
    ]);
    expect(products.activeHub?.reference).toBe(hub);
    expect(products.broadband?.reference).toBe(used);
  },
);

test.each([
  ['PREACTIVE', 'EARLIER'],
  ['ACTIVE', 'LATER'],
])(
  'with an add-on and a talk plan that end soon, and later ones that are %s, the customer uses the %s ones',
  (status, used) => {
    const products = new ProductsCollection([
      product('LATER', status, { type: 'BOOST' }),
      product('EARLIER', 'PENDING_CANCEL', { type: 'BB_ENH' }),
      product('LATER', status, { type: 'ORVOTALKCPS' }),
      product('EARLIER', 'PENDING_CANCEL', { type: 'ORVOTALKCPS' }),
    ]);
    const { broadbandAddons, talk } = products;
    expect([...broadbandAddons, talk].map((it) => it?.reference)).toEqual([used, used]);
  },
);

test('a customer with an overdue bill still uses the restricted hub and line', () => {
  const products = new ProductsCollection([
    line('BB_SUPERFAST_80', 'PREACTIVE'),
    line('ORVO_FIBRE_SOGEA_40_BROADBAND', 'RESTRICTED'),
    product('HUB_ZTR40', 'RESTRICTED'),
    product('ORVOWIFIPACK', 'RESTRICTED', { type: 'BB_ENH' }),
  ]);
  expect(products.broadband?.reference).toBe('ORVO_FIBRE_SOGEA_40_BROADBAND');
  expect(products.hasActiveUkZtr40).toBe(true);
  expect(products.isWifiPackActive).toBe(true);
});

test('recognises add-ons and talk by type, and equipment by product code', () => {
  const products = new ProductsCollection([
    product('WIFI_GUARANTEE', 'ACTIVE', { type: 'BOOST' }),
    product('ORVOWIFIPACK', 'PREACTIVE', { type: 'BB_ENH' }),
    product('OT_FREETIME', 'ACTIVE', { type: 'ORVOTALKCPS' }),
    product('ORVO_WIFI_BOOSTER_ROI', 'ACTIVE'),
    product('ORVO_WIFI_BOOSTER', 'PENDING_CANCEL'),
    {},
  ]);
  expect(products.broadbandAddons.map(({ reference }) => reference)).toEqual(['WIFI_GUARANTEE']);
  expect(products.isWifiPackActive).toBe(true);
  expect(products.talk?.reference).toBe('OT_FREETIME');
  expect(products.corvExtenders.map(({ reference }) => reference)).toEqual([
    'ORVO_WIFI_BOOSTER_ROI',
  ]);
});

test('rounds speeds down to megabits, and needs both ends for a range', () => {
  const { minDownloadSpeed, maxDownloadSpeed, hasDownloadSpeedRange, hasUploadSpeedRange } =
    new Product({
      lineSpeeds: {
        normallyAvailableDownloadSpeedLower: 999,
        normallyAvailableDownloadSpeedUpper: 1000,
        normallyAvailableUploadSpeedUpper: 9000,
      },
    });
  expect([minDownloadSpeed, maxDownloadSpeed]).toEqual([0, 1]);
  expect([hasDownloadSpeedRange, hasUploadSpeedRange]).toEqual([true, false]);
});
