import type { CatalogueProduct, CatalogueProductContent } from 'core/gateway/schema';
import type { RecommendationContext } from 'shop/recommendation/recommendationContexts';
import { link } from '../content/editor';
import { holds } from '../personas/holds';
import type { Persona } from '../personas/persona';
import { type PictureName, pictures } from '../pictures';
import { shortMoney } from '../site/money';

type Recommendation = {
  id: string;
  suits(customer: Persona): boolean;
  describe(price: (amount: number) => string): CatalogueProductContent;
};

const image = (name: PictureName) => ({ url: pictures[name].path, alt: pictures[name].alt });
const ticks = (...items: string[]) => items.map((item) => `- ${item}`).join('\n');
const inApp = (label: string, path: string) =>
  ({ label, path: link.site(path), directive: 'OPEN_IN_APP' }) as const;

const cinema: Recommendation = {
  id: 'orvo-cinema',
  suits: (customer) => !!customer.me.portfolio?.tv && !holds(customer, 'MOV_COMP'),
  describe: (price) => ({
    heading: 'Orvo Cinema',
    highlight: { label: `Save ${price(18)}` },
    image: image('space'),
    logo: image('popcornSpot'),
    description: ticks('A new premiere every Friday', 'Over 1,000 films', 'No adverts, ever'),
    pricing: {
      formattedPrice: price(10),
      formattedUndiscountedPrice: price(13),
      suffix: 'a month for 6 months',
      contractDisclaimer: 'No contract',
    },
    action: inApp('Add Orvo Cinema', '/shop/tv/cinema?irct=web--deals--cinema'),
    additionalInfo: inApp('See what’s showing', '/watch/live-tv'),
    disclaimer: `Then ${price(13)} a month. Cancel any time.`,
  }),
};

/** For customers who have just got used to films without adverts. */
const netflixWithoutAdverts: Recommendation = {
  id: 'netflix-premium',
  suits: (customer) => holds(customer, 'MOV_COMP') && holds(customer, 'NETFLIX_STANDARD_WITH_ADS'),
  describe: (price) => ({
    heading: 'Netflix Premium',
    image: image('city'),
    logo: image('netflixLogo'),
    description: ticks('No adverts here either', 'In 4K, on four screens at once', 'On one bill'),
    pricing: { formattedPrice: price(11), suffix: 'a month', contractDisclaimer: 'No contract' },
    action: inApp(
      'Lose the adverts',
      '/app/pdp/BOOST_TO_NETFLIX_PREMIUM/Netflix%20Premium?irct=web--deals--netflix',
    ),
    disclaimer: 'Replaces Netflix Standard with ads. Cancel any time.',
  }),
};

const outdoorCamera: Recommendation = {
  id: 'outdoor-camera',
  // The larger plan covers further devices.
  suits: (customer) =>
    holds(customer, 'STECH_SUB_2') && !holds(customer, 'STECH_HW_OUTDOOR_CAMERA'),
  describe: (price) => ({
    heading: 'Outdoor camera',
    image: image('watchAtNight'),
    logo: image('outdoorCameraSpot'),
    description: ticks(
      'Watches over the drive in any weather',
      'Sees in the dark',
      'Joins your Smart Home Plus plan',
    ),
    pricing: { formattedPrice: price(6), suffix: 'a month', contractDisclaimer: 'No contract' },
    action: inApp(
      'Add an outdoor camera',
      '/protect/smart-home-devices?option=STECH_HW_OUTDOOR_CAMERA',
    ),
    disclaimer: 'Free delivery. You have 31 days to change your mind.',
  }),
};

const irishSports: Recommendation = {
  id: 'orvo-sports',
  suits: (customer) =>
    customer.locale === 'en-IE' && !!customer.me.portfolio?.tv && !holds(customer, 'SP_COMP_ALL'),
  describe: (price) => ({
    heading: 'Orvo Sports',
    highlight: { label: `Save ${price(30)}` },
    image: image('stadium'),
    logo: image('footballSpot'),
    description: ticks(
      'Six channels of live sport',
      'Over 200 league games a season',
      'Every race weekend',
    ),
    pricing: {
      formattedPrice: price(22),
      formattedUndiscountedPrice: price(27),
      suffix: 'a month for 6 months',
      contractDisclaimer: 'No contract',
    },
    action: inApp('Add Orvo Sports', '/app/pdp/SP_COMP_ALL_ROI/Sports'),
    disclaimer: `Then ${price(27)} a month. Cancel any time.`,
  }),
};

const fullFibre = (price: (amount: number) => string): CatalogueProductContent => ({
  image: image('speed'),
  logo: image('rocketSpot'),
  action: inApp('Choose my speed', '/shop/broadband?irct=web--deals--fibre'),
  disclaimer: `Speeds depend on your line. Prices rise by ${price(3)} a month each April.`,
});

const fasterLine: Recommendation = {
  id: 'full-fibre-900',
  suits: (customer) => holds(customer, 'FULL_FIBRE_500'),
  describe: (price) => ({
    ...fullFibre(price),
    heading: 'Full Fibre 900',
    highlight: { label: 'Nearly twice as fast' },
    description: ticks('A film in under a minute', 'Keep your hub', 'No engineer needed'),
    pricing: { formattedPrice: price(42), suffix: 'a month', contractDisclaimer: '18 months' },
  }),
};

const firstLine: Recommendation = {
  id: 'full-fibre-150',
  suits: ({ me }) => !me.portfolio?.broadband,
  describe: (price) => ({
    ...fullFibre(price),
    heading: 'Full Fibre 150',
    description: ticks('Stream in every room', 'Orvo Hub included', 'We handle the switch'),
    pricing: {
      formattedPrice: price(28),
      suffix: 'a month',
      contractDisclaimer: '18 months',
      oneOff: { formattedPrice: price(0), formattedUndiscountedPrice: price(20), suffix: 'set-up' },
    },
  }),
};

/** Each part of the app recommends something else, and the product settings recommend nothing. */
const byPlace: Partial<Record<string, Recommendation[]>> = {
  'my-orvo-deals': [netflixWithoutAdverts, outdoorCamera, fasterLine],
  'my-orvo-tv-deals': [cinema, irishSports],
  'product-settings': [],
  'my-orvo-bb-deals': [fasterLine],
  'prospect-bb-deals': [firstLine],
} satisfies Record<RecommendationContext, Recommendation[]>;

/**
 * Returns the recommendations for this part of the app, best first. Leaves out products that the
 * customer already has.
 */
export const listRecommendations = (customer: Persona, place: string): CatalogueProduct[] =>
  (byPlace[place] ?? [])
    .filter(({ suits }) => suits(customer))
    .map(({ id, describe }) => ({
      recommendationId: id,
      decisionId: place,
      content: describe((amount) => shortMoney(amount, customer)),
    }));
