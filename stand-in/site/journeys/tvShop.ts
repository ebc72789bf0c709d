import { getProductType, resolvePathForProductType } from 'shop/catalogue/chips';
import {
  CONTINUE_SHOPPING_VENDRA,
  VENDRA_CHECKOUT_SUCCESS_EVENT,
} from 'webPages/webView/bridge/messages';
import type { Persona } from '../../personas/persona';
import type { PictureName } from '../../pictures';
import {
  addToBasket,
  addUpBasket,
  placeOrder,
  readBasket,
  removeFromBasket,
} from '../../shop/basket';
import { contractLengthOf, listCodes, listOffers, type Offer } from '../../shop/offers';
import { findProduct } from '../../shop/range';
import {
  button,
  choices,
  facts,
  form,
  hidden,
  type Link,
  notice,
  picture,
  rows,
  section,
  steps,
} from '../blocks';
import { type Html, html } from '../html';
import { forCustomer, type Journey, type Page, redirectTo } from '../journey';
import { money } from '../money';
import { showHeld } from './tvPackage';

const shop = '/myorvo/tv';
const basketPage = `${shop}/basket`;

const departments = [
  {
    to: `${shop}/tv-packs`,
    title: 'TV packs',
    text: 'Films, sport and more',
    picture: 'popcornSpot',
  },
  {
    to: `${shop}/home-setup`,
    title: 'Home set-up',
    text: 'Picture, rooms and boxes',
    picture: 'tvSpot',
  },
  { to: `${shop}/app-subscriptions`, title: 'Apps', text: 'All on one bill', picture: 'playSpot' },
] satisfies Link[];

const departmentOf = (code: string) => `${shop}/${resolvePathForProductType(getProductType(code))}`;
const price = (hundredths: number, customer: Persona) => money(hundredths / 100, customer);

function describeTerm({ months }: Offer, { locale }: Persona) {
  if (locale === 'en-IE') return months ? `${months} month min term` : 'No min term';
  return months ? `${months} month contract` : 'Monthly rolling';
}

const describeDeal = ({ discount, trialDays, oneOff }: Offer, customer: Persona) =>
  [
    trialDays && `First ${trialDays} days free`,
    discount && `${price(discount.from, customer)} after ${discount.months} months`,
    oneOff && `${price(oneOff, customer)} to set up`,
  ]
    .filter(Boolean)
    .join('. ');

const card = (logo: PictureName, name: string, text: string, action: Html) =>
  html`<article class="product">${picture(logo, 'thumb')}<div><h2>${name}</h2><small>${text}</small></div>${action}</article>`;

function forSale(customer: Persona, code: string) {
  const offers = listOffers(customer, code);
  const product = offers[0]?.product;
  if (!product) return [];
  const options = offers.map((offer) => ({
    value: contractLengthOf(offer),
    title: describeTerm(offer, customer),
    text: describeDeal(offer, customer),
    monthly: price(offer.monthly, customer),
  }));
  const isInBasket = readBasket(customer).some(({ reference }) => reference === code);
  const action = isInBasket
    ? form({ to: basketPage, method: 'get', submit: 'In your basket', kind: 'secondary' })
    : form(
        { to: `${basketPage}/add`, submit: `Add ${product.name}` },
        hidden('reference', code),
        choices('Your plan', 'contractLength', options),
      );
  return card(product.logo, product.name, product.lead, action);
}

/**
 * True if the customer pressed this product's offer in the app. The app's links contain the product's
 * name or code, such as "generic-netflix-offer-tile" or "tv-bt-sport-cross-sell-tile".
 */
function isPressed(code: string, { searchParams }: URL) {
  const [name = code] = findProduct(code)?.name.replace('Orvo ', '').split(/[ +]/) ?? [];
  const irct = searchParams.get('irct') ?? '';
  return [name, code.replaceAll('_', '-')].some((text) => irct.includes(`-${text.toLowerCase()}`));
}

const department = ({ to, title }: Link) =>
  forCustomer(({ customer, url }) => {
    const isHere = (code: string) => departmentOf(code) === to;
    const codes = listCodes(customer).filter(isHere);
    const pressed = codes.filter((code) => isPressed(code, url));
    const others = codes.filter((code) => !pressed.includes(code));
    return {
      title,
      lead: 'Add something today and watch it tonight.',
      content: [
        ...pressed.flatMap((code) => forSale(customer, code)),
        ...showHeld(customer, isHere),
        ...others.flatMap((code) => forSale(customer, code)),
        button('Your basket', basketPage, 'secondary'),
      ],
    };
  });

const continueShopping = button('Continue shopping', shop, 'secondary', {
  tag: CONTINUE_SHOPPING_VENDRA,
});

function basketLine(line: Offer, customer: Persona) {
  const { product, reference, monthly } = line;
  const terms = [
    `${price(monthly, customer)} a month`,
    describeTerm(line, customer),
    describeDeal(line, customer),
  ];
  const remove = form(
    { to: `${basketPage}/remove`, submit: `Remove ${product.name}`, kind: 'secondary' },
    hidden('reference', reference),
  );
  return card(product.logo, product.name, terms.filter(Boolean).join('. '), remove);
}

function showBasket(customer: Persona, opening: Page, ...before: Html[]): Page {
  const basket = readBasket(customer);
  if (basket.length === 0) {
    return {
      title: 'Your basket is empty',
      lead: 'Whatever you add waits here for half an hour.',
      picture: 'offerSpot',
      content: [rows(departments), continueShopping],
    };
  }
  const totals = [
    ['To pay today', price(addUpBasket(basket, 'oneOff'), customer)],
    ['Extra each month', price(addUpBasket(basket, 'monthly'), customer)],
  ] as const;
  return {
    ...opening,
    content: [
      ...before,
      ...basket.map((line) => basketLine(line, customer)),
      facts(totals, { hasTotal: true }),
      form({ to: basketPage, submit: 'Confirm and pay' }),
      continueShopping,
    ],
  };
}

const yourBasket = { title: 'Your basket', lead: 'You have 31 days to change your mind.' };

/** The TV shop. It shares the basket of the gateway's sales session. */
export const tvShop: Journey = {
  [shop]: forCustomer(({ customer }) => ({
    title: 'Your Orvo TV',
    lead: 'See what you have, and add what you fancy.',
    picture: 'livingRoom',
    content: [...showHeld(customer), section('Add more', rows(departments))],
  })),
  ...Object.fromEntries(departments.map((link) => [link.to, department(link)])),

  [basketPage]: forCustomer(({ customer }) => showBasket(customer, yourBasket)),

  [`${shop}/handoff`]: forCustomer(({ customer }) =>
    showBasket(
      customer,
      { title: 'Start your free trial', lead: 'Here’s how it works.' },
      steps([
        'Confirm below, and start watching today.',
        'We’ll remind you two days before your trial ends.',
        'Keep it, or cancel by then and pay nothing.',
      ]),
    ),
  ),

  [`POST ${basketPage}/add`]: forCustomer(({ customer, form: sent }) => {
    const reference = sent.get('reference') ?? '';
    // Remove the product first, because the customer may have added it in the app since the page
    // opened.
    removeFromBasket(customer, reference);
    return addToBasket(customer, reference, sent.get('contractLength'))
      ? redirectTo(basketPage)
      : showBasket(
          customer,
          yourBasket,
          notice(`${findProduct(reference)?.name ?? 'That'} can’t be added.`, 'bad'),
        );
  }),

  [`POST ${basketPage}/remove`]: forCustomer(({ customer, form: sent }) => {
    removeFromBasket(customer, sent.get('reference') ?? '');
    return redirectTo(basketPage);
  }),

  [`POST ${basketPage}`]: forCustomer(({ customer }) =>
    redirectTo(placeOrder(customer) ? `${shop}/thank-you` : basketPage),
  ),

  [`${shop}/thank-you`]: forCustomer(() => ({
    title: 'Thanks, it’s all yours',
    lead: 'It will be ready to watch in a few minutes.',
    picture: 'successSpot',
    publishes: { tag: VENDRA_CHECKOUT_SUCCESS_EVENT },
    content: button('See your package', shop, 'secondary'),
  })),
};
