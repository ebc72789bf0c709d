import { Customer } from 'core/customer';
import type { UserProduct } from 'core/customer/useGetUserProducts';
import type { CustomerPortfolioProduct } from 'core/gateway/schema';
import { getTileDestination } from './getTileDestination';
import { getFormatSettingsData } from './settingsSections';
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
])('from %s with %j', (from, held, order) => {
  const names = getFormatSettingsData(held, pods, from).map(({ key }) => key.slice(23, -8));
  expect(names.join(' ')).toBe(order);
});

test('from the Mobile tab, mobile goes before what stands above it on the page', () => {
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
])('the tiles for %j', (given, shown) => {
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
])('%s that is %s screens calls: %s', (reference, status, isActive) => {
  const products = [{ reference: 'OTHER', status: 'ACTIVE' } as const, { reference, status }];
  expect(isTalkBastelActive(new Customer({ portfolio: { products } }))).toBe(isActive);
});

test('a tile leads to a place in the app, or else to a web page', () => {
  expect(getTileDestination('app://guide.modal::placement')).toEqual([
    'guide.modal',
    { screenName: 'placement' },
  ]);
  expect(getTileDestination('/pin?back=app://x')).toEqual([
    'webViewModal.modal',
    { title: '', url: '/pin?back=app://x', testID: 'web-view' },
  ]);
});
