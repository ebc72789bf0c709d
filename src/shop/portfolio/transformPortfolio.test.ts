import type { ProductContent } from '../catalogue/useVendraProductContent';
import type { CatalogueOverrides } from './catalogueOverrides';
import { transformPortfolio } from './transformPortfolio';

const date = '2030-06-15T12:00:00Z';
const puck = { reference: 'MULTISCREEN_PUCK', suid: 'MULTISCREEN_PUCK' };

const line = (status: string, subcopy: string, additionalSubcopy: object[] = []) => ({
  status,
  subcopy,
  additionalSubcopy,
});
const content = [
  {
    reference: 'PACK',
    heading: ' Pack ',
    subHeading: ' 55″ ',
    portfolioLineItems: [
      line('ACTIVE', 'Yours', [
        { key: 'contract', text: 'Contract until %%contractEndDate%%' },
        { key: 'offer', text: 'Offer until %%offerEndDate%%' },
      ]),
      line('PENDING_CANCEL', 'Ends %%viewingEndDate%%'),
      line('AWAITING_ACTIVATION', 'Activate'),
      line('CEASED', 'Gone'),
    ],
  },
  {
    reference: puck.reference,
    heading: 'Puck',
    portfolioLineItems: [line('ACTIVE', '%%quantity%% more')],
  },
  {
    reference: `${puck.reference}:PRIMARY`,
    heading: 'Puck',
    portfolioLineItems: [line('ACTIVE', 'Main')],
  },
] as ProductContent[];

const transform = (products: object[], catalogueOverrides: CatalogueOverrides = {}) =>
  transformPortfolio({
    customerPortfolio: {
      products: products.map((own) => ({ reference: 'PACK', status: 'ACTIVE', ...own }) as never),
    },
    cmsProductContent: content,
    catalogueOverrides,
  });

const blue = { colour: { displayValue: 'Blue' } };

test.each<[string, object, string[] | undefined]>([
  ['without dates', {}, ['Yours', '', '']],
  ['with a colour', { device: blue }, ['Blue, Yours', '', '']],
  ['on offer', { offerTimeline: [{ endDate: date }] }, ['Offer until 15/06/2030', '']],
  [
    'in contract and on offer',
    { contract: { endDate: date }, offerTimeline: [{ endDate: date }] },
    ['Contract until 15/06/2030'],
  ],
  ['with an invalid date', { contract: { endDate: 'soon' } }, ['Yours', '', '']],
  [
    'being cancelled, without colour or partner status',
    {
      status: 'PENDING_CANCEL',
      viewingEndDate: date,
      device: blue,
      thirdPartyActivationStatus: 'ACTIVATED',
    },
    ['Ends 15/06/2030'],
  ],
  [
    'awaiting activation by its partner',
    { thirdPartyActivationStatus: 'AWAITING_ACTIVATION' },
    ['Activate'],
  ],
  ['that has ended', { status: 'CEASED' }, undefined],
  ['whose status has no line', { status: 'RESTRICTED' }, undefined],
  ['without content', { reference: 'OTHER' }, undefined],
])('returns the lines of a product %s', (_, product, lines) => {
  expect(transform([product])[0]?.subcopyList.map(({ text }) => text)).toEqual(lines);
});

test('lists the primary puck separately and counts the others', () => {
  expect(transform([{ ...puck, device: { isPrimary: true } }, puck, puck])).toMatchObject([
    { suid: 'MULTISCREEN_PUCK:PRIMARY', subcopyList: [{ text: 'Main' }] },
    { suid: 'MULTISCREEN_PUCK', subcopyList: [{ text: '2 more' }] },
  ]);
});

test.each([
  ['its catalogue', {}, { default: 'All' }, 'All'],
  ['its catalogue and status', {}, { default: 'All', states: { ACTIVE: 'Now' } }, 'Now'],
  [
    'its content if the name for its status is empty',
    {},
    { default: 'All', states: { ACTIVE: '' } },
    'Pack',
  ],
  ['its content and size if it is a smart TV', { featuredCategory: 'LUMIRA' }, {}, 'Pack - 55″'],
])('takes a product’s name from %s', (_, product, override, heading) => {
  const later = { scids: ['PACK'], override: { default: 'Later' } };
  expect(transform([product], { first: { scids: ['PACK'], override }, later })[0]?.heading).toBe(
    heading,
  );
});
