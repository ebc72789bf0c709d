import type { CustomerPortfolioProduct } from 'core/gateway/schema';
import { ProductsCollection } from 'core/products';
import { getLandingPageForProduct } from './getLandingPageForProduct';

type Held = CustomerPortfolioProduct;

const line = (reference: string, more?: Held): Held => ({
  type: 'BROADBAND',
  status: 'ACTIVE',
  reference,
  ...more,
});
const sogea = line('ORVO_FIBRE_SOGEA_80_BROADBAND');
const fibre = line('ORVO_FULL_FIBRE_500_BROADBAND', { connectionTechnology: 'ORFTTP' });
const nova: Held = { reference: 'HUB_NOVA', status: 'PREACTIVE' };
const oldNova: Held = { reference: 'HUB_NOVA', status: 'CEASED' };
const ztr40: Held = { reference: 'HUB_ZTR40', status: 'ACTIVE' };

test.each<[string, Held[], string, string]>([
  ['a Ztr40 takes precedence over the line', [sogea, ztr40], 'en-GB', 'WHAT_YOU_NEED'],
  ['a Ztr40 in Ireland', [fibre, ztr40], 'en-IE', 'ROI_WHAT_YOU_NEED'],
  [
    'a replaced hub takes precedence over the country',
    [ztr40, oldNova],
    'en-IE',
    'SETTINGS_WILL_BE_COPIED',
  ],
  [
    'a hub that works until the new one is connected',
    [sogea, { ...oldNova, status: 'ACTIVE' }, { ...ztr40, status: 'PREACTIVE' }],
    'en-GB',
    'SETTINGS_WILL_BE_COPIED',
  ],
  ['a Ztr40 in another country does not fall back to the line', [sogea, ztr40], 'en-US', 'oops'],
  ['SOGEA', [sogea, nova], 'en-GB', 'SOGEA_INSTALLATION'],
  ['fibre to the cabinet', [line('BB_SUPERFAST_80')], 'en-GB', 'FTTC_INSTALLATION'],
  ['full fibre', [fibre, nova], 'en-GB', 'FTTP_PORT_WHAT_YOU_NEED'],
  ['full fibre without a hub to install', [fibre, oldNova], 'en-GB', 'oops'],
  ['an unknown line', [line('DIAL_UP'), nova], 'en-GB', 'oops'],
  [
    'faster full fibre on order',
    [fibre, { ...fibre, status: 'PREACTIVE' }, nova],
    'en-GB',
    'FTTP_PORT_WHAT_YOU_NEED',
  ],
  [
    'copper on order, while full fibre is still in use',
    [fibre, line('BB_SUPERFAST_80', { status: 'PREACTIVE' }), nova],
    'en-GB',
    'FTTC_INSTALLATION',
  ],
  [
    'full fibre on order, while copper is still in use',
    [line('BB_SUPERFAST_80'), { ...fibre, status: 'PREACTIVE' }, nova],
    'en-GB',
    'oops',
  ],
])('chooses the first page of the guide: %s', (_, held, locale, step) => {
  expect(getLandingPageForProduct({ products: new ProductsCollection(held), locale })).toBe(step);
});
