import { Portfolio } from 'core/customer';
import { listUserProducts, type UserProduct } from 'core/customer/useGetUserProducts';
import { decideDestination, homepageGridCtaMatchesUserProducts } from './gridTiles';

const bill = 'zuviz3.homePage.grid.billsAndPayment';
const settings = 'zuviz3.homePage.productSettings';
const yours = (name: string) => `zuviz3.homePage.yourProducts.${name}`;

test.each([
  [{ mobile: true }, 'mobile'],
  [{ talk: true, tv: false }, 'broadband'],
  [{ zelt: true }, 'zelt'],
  [{ tv: true, mobile: true }, 'zelt'],
  [{ broadband: true, talk: true }, 'zelt'],
  [{}, 'zelt'],
])('a customer with %j sees one product tile: %s', (flags, tile) => {
  const matches = homepageGridCtaMatchesUserProducts(listUserProducts(new Portfolio(flags)));
  const ctas = ['tv', 'broadband', 'mobile', 'zelt'].map((name) => ({ key: yours(name) }));
  expect(ctas.filter(matches)).toEqual([{ key: yours(tile) }]);
});

test('only the first button of a pod can be the settings tile', () => {
  const matches = homepageGridCtaMatchesUserProducts(['tv']);
  expect([{ key: settings }, { key: `${settings}.tv` }].filter(matches)).toHaveLength(1);
  expect([{ key: 'other' }, { key: settings }].filter(matches)).toEqual([]);
});

const page = (title: string, path: string) => [
  'webViewModal.modal',
  expect.objectContaining({ title, url: `https://www.orvo.example${path}` }),
];
const linking = ['partyIdAccountLinking.navigator', { screen: 'partyIdAccountLinking.modal' }];

test.each<[string, UserProduct[], boolean, unknown[]]>([
  [bill, [], false, linking],
  [settings, [], false, linking],
  [bill, [], true, page('Your Bill', '/bill')],
  [bill, ['mobile'], false, page('Your Bill', '/bill')],
  ['zuviz3.homePage.grid.serviceChecker', ['tv'], true, page('Service Checker', '/servicechecker')],
  [settings, ['tv'], true, ['productSettings.modal', { previousRoute: 'home.screen' }]],
  [yours('zelt'), ['zelt'], true, ['tv.navigator']],
  [yours('zelt'), ['broadband', 'mobile'], true, page('Your Products', '/hub')],
])(
  'opens the right screen for %s with the products %j (account linked: %s)',
  (key, products, hasPartyId, destination) => {
    expect(decideDestination({ key, url: '' }, { products, hasPartyId })).toEqual(destination);
  },
);
