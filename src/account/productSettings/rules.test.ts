import { Customer } from 'core/customer';
import type { UserProduct } from 'core/customer/useGetUserProducts';
import type { CustomerPortfolioProduct } from 'core/gateway/schema';
import { getFormatSettingsData } from './getFormatSettingsData';
import { getTileDestination } from './getTileDestination';
import { isTalkBastelActive, isTileShown, type TileFacts } from './tileRules';

const pods = ['mobile', 'unknown', 'broadbandAndTalk', 'tv', 'lumira'].map((name) => ({
  key: `zuviz3.productSettings.${name}Settings`,
}));
const three: UserProduct[] = ['tv', 'broadband', 'mobile'];

test.each<[string | undefined, UserProduct[], string]>([
  ['tv.screen', three, 'tv broadbandAndTalk mobile'],
  ['home.screen', ['zelt', ...three], 'lumira broadbandAndTalk mobile tv'],
  ['home.screen', ['mobile', 'broadband'], 'broadbandAndTalk mobile'],
  ['broadband.screen', three, 'broadbandAndTalk mobile tv'],
  ['broadbandHub.screen', three, 'broadbandAndTalk mobile tv'],
  ['mobile.screen', ['tv', 'broadband'], 'broadbandAndTalk tv'],
  [undefined, three, 'mobile broadbandAndTalk tv'],
  ['tv.screen', ['smartHome'], ''],
])('orders the sections for a customer from %s with %j', (from, held, order) => {
  const names = getFormatSettingsData(held, pods, from).map(({ key }) => key.slice(23, -8));
  expect(names.join(' ')).toBe(order);
});

test('moves Mobile to the top for customers from the Mobile tab', () => {
  const [first] = getFormatSettingsData(three, [...pods].reverse(), 'mobile.screen');
  expect(first?.title).toBe('Mobile Settings');
});

const tiles = [
  'orvoamplehub',
  'orvovelocorplus',
  'talkbastel.active',
  'talkbastel.preactive',
  'broadbandbastel',
  'unruled',
];

test.each<[Partial<TileFacts>, string]>([
  [{ areZtr40FeaturesEnabled: true }, 'talkbastel.preactive unruled'],
  [{ hasWorkingHub: true }, 'orvoamplehub talkbastel.preactive unruled'],
  [
    { hasWorkingHub: true, areZtr40FeaturesEnabled: true },
    'orvovelocorplus talkbastel.preactive unruled',
  ],
  [{ isTalkBastelActive: true, isUKCustomer: true }, 'talkbastel.active broadbandbastel unruled'],
])('shows the right tiles with %j', (given, shown) => {
  const facts = {
    hasWorkingHub: false,
    areZtr40FeaturesEnabled: false,
    isTalkBastelActive: false,
    isUKCustomer: false,
    ...given,
  };
  const passing = tiles.filter((tile) => isTileShown(`zuviz3.productsetting.bbt.${tile}`, facts));
  expect(passing.join(' ')).toBe(shown);
});

test.each<[string, CustomerPortfolioProduct['status'], boolean]>([
  ['ORVO_TALKBASTEL_CALLING_FEATURE', 'ACTIVE', true],
  ['LR_VOIP_TALKBASTEL_GBR', 'ACTIVE', true],
  ['LR_VOIP_TALKBASTEL_GBR', 'PREACTIVE', false],
  ['OLD_LR_VOIP_TALKBASTEL_GBR', 'ACTIVE', false],
])('with %s %s, calls are screened: %s', (reference, status, isActive) => {
  const products = [{ reference: 'OTHER', status: 'ACTIVE' } as const, { reference, status }];
  expect(isTalkBastelActive(new Customer({ portfolio: { products } }))).toBe(isActive);
});

test('opens a screen of the app or a web page', () => {
  expect(getTileDestination('app://guide.modal::placement')).toEqual([
    'guide.modal',
    { screenName: 'placement' },
  ]);
  expect(getTileDestination('/pin?back=app://x')).toEqual([
    'webViewModal.modal',
    { title: '', url: '/pin?back=app://x', testID: 'web-view' },
  ]);
});
