import type { BillingAccountType } from 'core/gateway/schema';
import { addUp, listCharges } from '../../billing/bills';
import { isRaised } from '../../highlights/raised';
import type { Persona } from '../../personas/persona';
import { button, downloadButton, facts, questions, rows, section } from '../blocks';
import { forCustomer, type Journey, type Page } from '../journey';
import { links } from '../links';
import { money } from '../money';
import { writePdf } from '../writePdf';

/** Returns a line for each charge on the latest bill, and the total. */
export function itemise(customer: Persona, type?: BillingAccountType) {
  const charges = listCharges(customer, type);
  const total = { name: 'Total this month', amount: addUp(charges) };
  return [...charges, total].map(({ name, amount }) => [name, money(amount, customer)] as const);
}

/** Problems with the next payment, and the page that solves each. */
const troubles = [
  ['FAILED_PAYMENT', 'Last month’s payment didn’t go through.', 'Pay now', '/bill/pay'],
  [
    'CANCELLED_MANDATE',
    'We have no way to take your next payment.',
    'Set up a Direct Debit',
    '/bill/direct-debit',
  ],
] as const;

const mayViewBill = ({ refused }: Persona) => !refused.includes('VIEW_BILL');

const paidBySomebodyElse: Page = {
  title: 'Somebody else pays your bill',
  lead: 'So only they can open it. You’ll find your plan and your data in the Mobile tab.',
  picture: 'billSpot',
  content: rows([links.mobileHelp, links.call]),
};

const nothingToPay: Page = {
  title: 'No bills yet',
  lead: 'You’ll find the first one here about two weeks after your service starts.',
  picture: 'billSpot',
  content: rows([links.help]),
};

/** Shows the bill of one account, or of all accounts together. */
const showBill = (type?: BillingAccountType) =>
  forCustomer(({ customer }) => {
    if (!mayViewBill(customer)) return paidBySomebodyElse;
    if (listCharges(customer, type).length === 0) return nothingToPay;
    const [, trouble, cure, path] = troubles.find(([kind]) => isRaised(customer, kind)) ?? [];
    return {
      title: 'Your bill',
      lead: trouble ?? 'You pay by Direct Debit, so there’s nothing you need to do.',
      picture: 'billSpot',
      content: [
        ...(cure && path ? [button(cure, path)] : []),
        facts(itemise(customer, type), { hasTotal: true }),
        downloadButton('Download your bill', '/bill/orvo-bill'),
        section(
          'About your bill',
          questions({
            'Why has my bill changed?':
              'Usually an offer has ended, or you’ve added something part-way through a month.',
            'Where’s my latest order?':
              'It’ll be on your next bill, charged from the day its service starts.',
            'Do I pay in advance?':
              'Yes, one month ahead. Calls and rentals show on the bill that follows.',
          }),
        ),
      ],
    };
  });

export const bill: Journey = {
  '/bill': showBill(),
  '/bill/tv-broadband-talk': showBill('triplePlay'),
  '/bill/streaming-tv': showBill('zelt'),
  '/bill/mobile': showBill('mobile'),
  '/bill/smart-home': showBill('smartHome'),

  '/bill/orvo-bill': ({ customer }) =>
    customer && mayViewBill(customer)
      ? new Response(writePdf(`Orvo bill for ${customer.fullName}`, itemise(customer)), {
          headers: {
            'content-type': 'application/pdf',
            'content-disposition': 'attachment; filename="orvo-bill.pdf"',
          },
        })
      : new Response('Sign in to download your bill.', { status: 401 }),
};
