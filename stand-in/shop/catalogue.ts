import type { CatalogueFilter, CatalogueProduct, SalesBundle } from 'core/gateway/schema';
import type { Persona } from '../personas/persona';

type Pack = {
  name: string;
  /** Its code by satellite; over the internet it begins with "ZELT_". */
  code: string;
  /** In pence or cents a month, and what the first months cost. */
  price: number;
  offer?: { price: number; months: number };
  isSport?: boolean;
};

const packs: Pack[] = [
  {
    name: 'Orvo Sports',
    code: 'SP_COMP_ALL',
    price: 2700,
    offer: { price: 2200, months: 18 },
    isSport: true,
  },
  { name: 'Matchday Extra', code: 'TV_BT_SPORT', price: 2850, isSport: true },
  { name: 'Orvo Cinema', code: 'MOV_COMP', price: 1300, offer: { price: 1000, months: 6 } },
  { name: 'Orvo Kids', code: 'TV_KIDS', price: 600 },
  { name: 'Ultra HD', code: 'UHD', price: 400 },
];

const toPrice = (pence: number) => ({
  main: Math.floor(pence / 100),
  fractional: pence % 100,
  negative: false,
});

function offerTo({ me, locale }: Persona, pack: Pack, isStreamed: boolean): CatalogueProduct {
  const { name, code, price, offer } = pack;
  const reference = isStreamed ? `ZELT_${code}` : code;
  const owned = !!me.portfolio?.products?.some((product) => product.reference === reference);
  const currency = locale === 'en-IE' ? 'EUR' : 'GBP';
  const recurring = { price: toPrice(offer?.price ?? price), undiscountedPrice: toPrice(price) };
  return {
    name,
    reference,
    owned,
    addable: !owned,
    removable: owned,
    inBasket: false,
    inBasketActions: [],
    specialisations: [],
    cost: { currency, recurring },
    offerTimeline: offer ? [{ duration: `P${offer.months}M`, price: recurring.price }] : [],
    impact: { products: [], differentialCost: { currency, recurringPrice: recurring.price } },
  };
}

const catalogues = new Map([
  ['vendra-sellable', { isStreamed: true, onlySport: false }],
  ['vendra-tv-sellable', { isStreamed: false, onlySport: false }],
  ['zelt-sports-cross-sell', { isStreamed: true, onlySport: true }],
  ['tv-sports-cross-sell', { isStreamed: false, onlySport: true }],
]);

/** The television packs of a named catalogue, or those that are asked for by their codes. */
export function listCatalogue(persona: Persona, filter?: CatalogueFilter | null) {
  const catalogue = catalogues.get(filter?.catalogueName ?? '');
  if (catalogue) {
    return packs
      .filter(({ isSport }) => isSport || !catalogue.onlySport)
      .map((pack) => offerTo(persona, pack, catalogue.isStreamed));
  }
  return packs
    .flatMap((pack) => [offerTo(persona, pack, false), offerTo(persona, pack, true)])
    .filter(({ reference }) => filter?.products?.some((asked) => asked?.reference === reference));
}

const newContract: SalesBundle = {
  servicesContentKey: 'triple-play',
  displayName: 'TV, broadband and talk',
  offers: [{ id: 'stay-with-us' }],
  contractLength: 24,
  price: {
    recurring: { amount: 62, undiscountedAmount: 78 },
    nonRecurring: { amount: 0, undiscountedAmount: 20 },
  },
};

export const listBundles = ({ me: { portfolio } }: Persona) =>
  portfolio?.tv && portfolio.broadband ? [newContract] : [];
