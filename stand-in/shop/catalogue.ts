import type { CatalogueFilter, CatalogueProduct, SalesBundle } from 'core/gateway/schema';
import type { Persona } from '../personas/persona';
import { isSameOption, readBasket } from './basket';
import {
  canAddTvProducts,
  describeOffer,
  describeTimeline,
  findHolding,
  listCodes,
  listOffers,
} from './offers';
import { findProduct } from './range';

/** Returns an entry for each option of a product, or a single one if the customer has it. */
function listEntries(customer: Persona, reference: string): CatalogueProduct[] {
  const held = findHolding(customer, reference);
  if (held) {
    const { type, duration, endDate } = held.contract ?? {};
    const contract = type === 'FIXED' ? { duration, endDate } : null;
    const state = { owned: true, addable: false, removable: true, inBasket: false };
    return [{ name: held.name, reference, contract, ...state }];
  }

  const lines = readBasket(customer).filter((line) => line.reference === reference);
  return listOffers(customer, reference).map((offer) => {
    const inBasket = lines.some((line) => isSameOption(line, offer));
    return {
      ...describeOffer(offer, customer),
      owned: false,
      addable: lines.length === 0 && canAddTvProducts(customer),
      removable: inBasket,
      inBasket,
      inBasketActions: inBasket ? ['PROVIDE'] : [],
      specialisations: offer.trialDays ? ['FREE_TRIAL'] : [],
      offerTimeline: describeTimeline(offer),
    };
  });
}

const catalogues = new Map([
  ['vendra-sellable', { isStreamed: true, onlySport: false }],
  ['vendra-tv-sellable', { isStreamed: false, onlySport: false }],
  ['zelt-sports-cross-sell', { isStreamed: true, onlySport: true }],
  ['tv-sports-cross-sell', { isStreamed: false, onlySport: true }],
]);

/** Returns the TV products of a named catalogue, or those with the requested codes. */
export function listCatalogue(customer: Persona, filter?: CatalogueFilter | null) {
  const catalogue = catalogues.get(filter?.catalogueName ?? '');
  if (!catalogue) {
    return (filter?.products ?? []).flatMap((asked) =>
      listEntries(customer, asked?.reference ?? ''),
    );
  }

  const codes = listCodes(customer, catalogue.isStreamed);
  return catalogue.onlySport
    ? codes
        .filter((code) => findProduct(code)?.suitsSport)
        .flatMap((code) => listEntries(customer, code).slice(0, 1))
    : codes.flatMap((code) => listEntries(customer, code)).filter(({ owned }) => !owned);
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
