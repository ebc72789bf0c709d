import type { ContentProduct } from 'core/content/model';
import { LumiraProducts, OrvoBrioHardware, TallisProducts } from 'core/products/productLists';
import type { PictureName } from '../../../pictures';
import { range } from '../../../shop/range';
import { asset, type PodDraft, product } from '../../editor';
import { Publication } from '../../editor/publish';

type Lines = NonNullable<ContentProduct['portfolio']>;

const inEveryStatus = (active: Omit<Lines[number], 'status'>, coming: string): Lines => [
  { status: 'ACTIVE', ...active },
  { status: 'PREACTIVE', subcopy: coming },
  { status: 'PENDING_CANCEL', subcopy: 'Ends on %%viewingEndDate%%' },
  { status: 'AWAITING_ACTIVATION', subcopy: 'Ready to activate' },
  { status: 'RESTRICTED', subcopy: 'Paused until your bill is paid' },
];

const subscription = inEveryStatus(
  {
    subcopy: 'Part of your package',
    additional_subcopy: [
      { key: 'contract', text: 'Yours. Contract end date: %%contractEndDate%%' },
      { key: 'offer', text: 'Yours, on offer until %%offerEndDate%%' },
    ],
  },
  'Starts soon',
);

const equipment = (subcopy: string) => inEveryStatus({ subcopy }, 'On its way');

const buttonTexts = {
  'not-owned': 'Add to basket',
  adding: 'Remove from basket',
  'options:not-owned:selected': 'Add to basket',
  'options:adding': 'Remove from basket',
  'options:adding:update': 'Update basket',
};

const states = Object.entries(buttonTexts).map(([state, text]) => ({
  state,
  ctas: [{ key: 'basket', text }],
}));

const stacks = { satellite: [undefined], streamed: ['zelt'], app: [undefined, 'zelt'] } as const;

type Entry = PodDraft & { logo: PictureName; lines?: Lines };

/**
 * Publishes the same description for each product code. A partner's app is published in both
 * content stacks.
 */
const describe = (
  platform: keyof typeof stacks,
  codes: readonly (string | undefined)[] = [],
  { logo, lines = subscription, ...pod }: Entry,
) =>
  codes.flatMap((code) =>
    stacks[platform].flatMap((stack) => {
      const texts = { thumbnail: asset(logo), portfolio: lines, states };
      return code ? product(code, { stack, ...pod, product: texts }) : [];
    }),
  );

const sold = range.flatMap(({ name, lead, logo, picture, ...codes }) =>
  (['satellite', 'streamed', 'app'] as const).flatMap((platform) =>
    describe(platform, codes[platform], {
      heading: name,
      sub_heading: lead,
      body: `${lead}.`,
      logo,
      picture,
      terms: [
        'Added to your next bill. Once any minimum term is over, you can cancel with 31 days’ notice.',
      ],
    }),
  ),
);

const inches = { SMALL: 43, MEDIUM: 55, LARGE: 65 };
const puck = { heading: 'Tallis puck', logo: 'boxLogo' } as const;
const netflix = { heading: 'Netflix Standard with ads', logo: 'netflixLogo' } as const;
const connected = equipment('Connected');
const extra = equipment('%%quantity%% for other rooms');

const onlyHeld = [
  describe('satellite', ['TV_ORVO_SOVREL', 'TV_ORVO_SOVREL_ROI'], {
    heading: 'Orvo Sovrel',
    logo: 'basePackLogo',
  }),
  describe('satellite', ['BASEPACK_ORIGINAL'], { heading: 'Orvo Original', logo: 'basePackLogo' }),
  describe('streamed', ['ZELT_TV_ENTRY_PACK', 'ZELT_TV_ENTRY_PACK_ROI'], {
    heading: 'Orvo Starter',
    logo: 'basePackLogo',
  }),
  describe('satellite', ['NETFLIX_STANDARD_WITH_ADS'], netflix),
  describe('streamed', ['ZELT_NETFLIX_STANDARD_WITH_ADS'], netflix),
  describe('satellite', OrvoBrioHardware, {
    heading: 'Orvo Brio box',
    logo: 'boxLogo',
    lines: connected,
  }),
  describe('satellite', ['STB_IPBOX_INSTALLED'], {
    heading: 'Orvo HD box',
    logo: 'boxLogo',
    lines: connected,
  }),
  describe('satellite', ['ORVO_BRIO_MINI'], {
    heading: 'Orvo Brio mini box',
    logo: 'boxLogo',
    lines: connected,
  }),
  describe('streamed', TallisProducts, { ...puck, lines: extra }),
  describe(
    'streamed',
    TallisProducts.map((code) => `${code}:PRIMARY`),
    { ...puck, lines: equipment('Your main puck') },
  ),
  ...Object.entries(inches).map(([size, diagonal]) =>
    describe(
      'streamed',
      LumiraProducts.filter((code) => code.includes(size)),
      {
        heading: 'Orvo Lumira',
        sub_heading: `${diagonal}″`,
        logo: 'lumiraLogo',
        lines: equipment('4K HDR'),
      },
    ),
  ),
].flat();

/** The descriptions of all TV products that are on sale or that a customer already has. */
export const tvProducts = new Publication((edition) =>
  [...sold, ...onlyHeld].flatMap(({ itemsFor }) => itemsFor(edition)),
);
