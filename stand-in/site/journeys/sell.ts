import type { CustomerPortfolioProduct } from 'core/gateway/schema';
import { parcel } from '../../orders/openOrder';
import { describeAddress } from '../../personas/describeAddress';
import type { Persona } from '../../personas/persona';
import type { Holding } from '../../personas/products';
import { button, choices, facts, form, hidden, ticks } from '../blocks';
import { forCustomer, type Journey, type Message, type Page, redirectTo } from '../journey';
import { money } from '../money';

export type Option = {
  value: string;
  title: string;
  text?: string;
  monthly: number;
  /** The price after the introductory offer. */
  later?: { months: number; monthly: number };
};

/** The tab in which customers find each family of products. */
const tabs = {
  zelt: 'tv',
  mobile: 'mobile',
  broadband: 'broadband',
  smartHome: 'smart-home',
} as const;

type Offer = {
  /** The addresses of the sales page. The query "?option=…" selects one of the options. */
  paths: string[];
  /**
   * The address of the order summary. The confirmation page is at "/confirmation" within this
   * address.
   */
  checkout: string;
  page: Page;
  benefits: string[];
  question: string;
  options: [Option, ...Option[]];
  /**
   * True if the option makes sense for this customer. Without this function, all options are shown.
   */
  suits?(option: Option, customer: Persona): boolean;
  /** Shown if no option is suitable. */
  nothingLeft?(customer: Persona): Page;
  /** Returns the products that the customer gets. */
  deliver(option: Option, price: string, customer: Persona): Holding[];
  /** True for products that the purchase replaces. */
  replaces?(held: CustomerPortfolioProduct): boolean;
  family?: keyof typeof tabs;
  /** The label of the customer's address, for products that are not sent by post. */
  destination?: string;
  confirmation: { lead: string; publishes?: Message };
};

/** A purchase in two steps: choose an option, then check and order. */
export function sell({ paths, checkout, options, family, ...offer }: Offer): Journey {
  const chosen = (sent: URLSearchParams) =>
    options.find(({ value }) => value === sent.get('option')) ?? options[0];

  const choose: Journey[string] = ({ customer, url }) => {
    const suitable = options.filter(
      (option) => !customer || !offer.suits || offer.suits(option, customer),
    );
    if (customer && suitable.length === 0 && offer.nothingLeft) return offer.nothingLeft(customer);
    return {
      ...offer.page,
      content: [
        ticks(offer.benefits),
        form(
          { to: checkout, method: 'get', submit: 'Continue' },
          choices(
            offer.question,
            'option',
            suitable.map(({ later, ...option }) => ({
              ...option,
              ...(later && {
                text: `${money(later.monthly, customer)} after ${later.months} months`,
              }),
              monthly: money(option.monthly, customer),
            })),
            suitable.find(({ value }) => value === url.searchParams.get('option'))?.value,
          ),
        ),
      ],
    };
  };

  return {
    ...Object.fromEntries(paths.map((path) => [path, choose])),

    [checkout]: forCustomer(({ customer, url }) => {
      const { value, title, monthly, later } = chosen(url.searchParams);
      return {
        title: 'Check your order',
        lead: 'You have 31 days to change your mind.',
        picture: 'checklistSpot',
        content: [
          facts(
            [
              ['You’re getting', title],
              [offer.destination ?? 'Free delivery to', describeAddress(customer)],
              ...(later
                ? [[`After ${later.months} months`, money(later.monthly, customer)] as const]
                : []),
              [later ? 'Each month until then' : 'Each month', money(monthly, customer)],
            ],
            { hasTotal: true },
          ),
          // If the order fails, "Try again" opens the address of the form without its fields.
          form(
            { to: `${checkout}?option=${value}`, submit: 'Place order' },
            hidden('option', value),
          ),
        ],
      };
    }),

    [`POST ${checkout}`]: forCustomer(({ customer, form: sent }) => {
      const option = chosen(sent);
      const { portfolio } = customer.me;
      // Customers with satellite TV keep using it until their new television has arrived.
      const isPending = family === 'zelt' && portfolio?.tv;
      const bought = offer.deliver(option, money(option.monthly, customer), customer);
      const kept = (portfolio?.products ?? []).filter((held) => !offer.replaces?.(held));
      customer.me.portfolio = {
        ...portfolio,
        ...(family && !isPending && { [family]: true }),
        products: [...kept, ...bought],
      };
      if (!offer.destination) {
        const regret = 'Changed your mind? Send it back within 31 days, for free.';
        customer.orders.push(parcel(option.title, offer.confirmation.lead, regret));
      }
      return redirectTo(`${checkout}/confirmation`);
    }),

    [`${checkout}/confirmation`]: forCustomer(() => ({
      title: 'Thanks, your order is in',
      picture: 'successSpot',
      ...offer.confirmation,
      content: button('Back to the app', `/app/tab/${family ? tabs[family] : 'home'}`, 'secondary'),
    })),
  };
}
