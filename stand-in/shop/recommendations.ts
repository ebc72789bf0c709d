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

const netflixWithoutAdverts: Recommendation = {
  id: 'netflix-premium',
  // Customers with TV over the internet see this offer in a tile of its own.
  suits: (customer) => !!customer.me.portfolio?.tv && holds(customer, 'NETFLIX_STANDARD_WITH_ADS'),
  describe: (price) => ({
    heading: 'Netflix Premium',
    image: image('city'),
    logo: image('netflixLogo'),
    description: ticks('No adverts, ever', 'In 4K, on four screens at once', 'On one bill'),
    pricing: { formattedPrice: price(11), suffix: 'a month', contractDisclaimer: 'No contract' },
    // The app has no page of its own for this product.
    action: inApp('Lose the adverts', '/myorvo/tv/tv-packs?irct=web--deals--netflix'),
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

const fullFibre = (
  speed: 150 | 900,
  price: (amount: number) => string,
): CatalogueProductContent => ({
  heading: `Full Fibre ${speed}`,
  image: image('speed'),
  logo: image('rocketSpot'),
  action: inApp('Choose my speed', `/shop/broadband?option=${speed}&irct=web--deals--fibre`),
  disclaimer: `Speeds depend on your line. Prices rise by ${price(3)} a month each April.`,
});

const fasterLine: Recommendation = {
  id: 'full-fibre-900',
  suits: (customer) => holds(customer, 'FULL_FIBRE_500'),
  describe: (price) => ({
    ...fullFibre(900, price),
    highlight: { label: 'Nearly twice as fast' },
    description: ticks('A film in under a minute', 'Keep your hub', 'No engineer needed'),
    pricing: { formattedPrice: price(42), suffix: 'a month', contractDisclaimer: '18 months' },
  }),
};

const firstLine: Recommendation = {
  id: 'full-fibre-150',
  suits: ({ me }) => !me.portfolio?.broadband,
  describe: (price) => ({
    ...fullFibre(150, price),
    description: ticks('Stream in every room', 'Orvo Hub included', 'We handle the switch'),
    pricing: {
      formattedPrice: price(28),
      suffix: 'a month',
      contractDisclaimer: '18 months',
      oneOff: { formattedPrice: price(0), formattedUndiscountedPrice: price(20), suffix: 'set-up' },
    },
  }),
};

const byPlace: Partial<Record<string, Recommendation[]>> = {
  'my-orvo-deals': [outdoorCamera, fasterLine],
  // Only what the TV tab does not already list under its other offers.
  'my-orvo-tv-deals': [netflixWithoutAdverts],
  'product-settings': [firstLine],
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
