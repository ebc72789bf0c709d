import type { CustomerPortfolioProduct as Product } from 'core/gateway/schema';
import { VENDRA_CHECKOUT_SUCCESS_EVENT } from 'webPages/webView/bridge/messages';
import { inWords } from '../../personas/dates';
import type { Persona } from '../../personas/persona';
import { cancelProduct, findLastDay, isExtra, keepProduct } from '../../shop/cancellation';
import { findHolding } from '../../shop/offers';
import { findProduct } from '../../shop/range';
import { facts, form, paragraph, rows, section } from '../blocks';
import { forCustomer, type Journey, type Page, redirectTo, type Visit } from '../journey';

const shop = '/myorvo/tv';
const yours = (code: string) => `${shop}/yours/${code}`;

const isEnding = ({ status }: Product) => status === 'PENDING_CANCEL';

function describe(product: Product) {
  if (isEnding(product)) return `Ends on ${inWords(findLastDay(product))}`;
  return product.status === 'PREACTIVE'
    ? 'On its way'
    : (product.subcopies?.[0]?.text ?? 'Included');
}

/** Lists the customer's TV products. Each extra links to a page on which it can be cancelled. */
export function showHeld({ me }: Persona, isWanted = (_code: string) => true) {
  const held = (me.portfolio?.products ?? []).filter(
    ({ category, reference, status }) =>
      /^(TV|ZELT|AMP)$/.test(category ?? '') && status !== 'CEASED' && isWanted(reference ?? ''),
  );
  const extras = held.filter(isExtra).map((product) => ({
    title: product.name ?? '',
    text: describe(product),
    to: yours(product.reference ?? ''),
    picture: findProduct(product.reference ?? '')?.logo ?? 'tvSpot',
  }));
  const others = held
    .filter((product) => !isExtra(product))
    .map((product) => [product.name ?? '', describe(product)] as const);
  const lists = [extras.length > 0 && rows(extras), others.length > 0 && facts(others)];
  return held.length > 0 ? [section('Already yours', ...lists.filter((list) => !!list))] : [];
}

/** A step about one of the customer's extras. */
const forExtra = (step: (product: Product) => Page) =>
  forCustomer(({ customer, id = '' }: Visit & { customer: Persona }) => {
    const product = findHolding(customer, id);
    return product && isExtra(product) ? step(product) : redirectTo(shop);
  });

const publishes = { tag: VENDRA_CHECKOUT_SUCCESS_EVENT };

export const tvPackage: Journey = {
  [yours(':id')]: forExtra((product) => {
    const { name, reference } = product;
    const to = yours(reference ?? '');
    const lastDay = inWords(findLastDay(product));
    const { lead, picture } = findProduct(reference ?? '') ?? {};
    return {
      title: name ?? '',
      lead: `${lead}.`,
      picture,
      content: isEnding(product)
        ? [
            paragraph(`It ends on ${lastDay}. Until then you can change your mind.`),
            form({ to: `${to}/keep`, submit: `Keep ${name}` }),
          ]
        : [
            paragraph(`If you cancel today, you can watch until ${lastDay}.`),
            form({ to: `${to}/cancel`, submit: `Cancel ${name}`, kind: 'secondary' }),
          ],
    };
  }),

  [`POST ${yours(':id')}/cancel`]: forExtra((product) => {
    cancelProduct(product);
    return {
      title: `${product.name} is cancelled`,
      lead: `You can watch until ${inWords(findLastDay(product))}.`,
      picture: 'successSpot',
      publishes,
    };
  }),

  [`POST ${yours(':id')}/keep`]: forExtra((product) => {
    keepProduct(product);
    return { title: `${product.name} stays yours`, picture: 'successSpot', publishes };
  }),
};
