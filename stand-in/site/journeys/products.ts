import type { CustomerPortfolioProduct as Product } from 'core/gateway/schema';
import type { Persona } from '../../personas/persona';
import { facts, rows, section } from '../blocks';
import { forCustomer, type Journey } from '../journey';
import { links } from '../links';

const families = [
  ['TV', /^(TV|ZELT|AMP)$/],
  ['Broadband and talk', /^(BROADBAND|TALK)$/],
  ['Mobile', /^MOBILE$/],
  ['Smart Home', /^SMART_HOME$/],
] as const;

/** Returns a line for each product. Products of the same kind, such as two boxes, share a line. */
function listProducts({ me }: Persona, isInFamily: (product: Product) => boolean) {
  const products = (me.portfolio?.products ?? []).filter(
    (product) => product.status !== 'CEASED' && isInFamily(product),
  );
  const names = new Set(products.map(({ billName }) => billName ?? ''));
  return [...names].map((name) => {
    const [first, ...others] = products.filter(({ billName }) => billName === name);
    const price = first?.subcopies?.[0]?.text ?? 'Included';
    return [others.length > 0 ? `${others.length + 1} × ${name}` : name, price] as const;
  });
}

export const products: Journey = {
  '/hub': forCustomer(({ customer }) => ({
    title: 'Your products',
    lead: 'Everything you have with Orvo.',
    picture: 'devicesSpot',
    content: [
      ...families.flatMap(([heading, codes]) => {
        const lines = listProducts(customer, ({ category }) => codes.test(category ?? ''));
        return lines.length > 0 ? section(heading, facts(lines)) : [];
      }),
      section('You might also need', rows([links.bill, links.mobileDeals, links.help])),
    ],
  })),
};
