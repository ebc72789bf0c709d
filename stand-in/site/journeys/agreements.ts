import { customerActions } from 'config/copy/customerActions';
import type { HighlightKind } from '../../highlights/kinds';
import { settle } from '../../highlights/raised';
import type { Persona } from '../../personas/persona';
import { contract } from '../../personas/products';
import { button, facts, field, form, ticks } from '../blocks';
import type { Html } from '../html';
import { forCustomer, type Journey, type Page, redirectTo } from '../journey';

/** A page with terms to sign. */
const sign = (
  path: string,
  kind: HighlightKind,
  page: Page,
  terms: Html,
  carryOut?: (customer: Persona) => void,
): Journey => ({
  [path]: forCustomer(({ customer }) => ({
    ...page,
    content: [
      terms,
      form(
        { to: path, submit: 'Sign agreement' },
        field({ name: 'name', label: 'Sign with your full name', value: customer.fullName }),
      ),
    ],
  })),

  [`POST ${path}`]: forCustomer(({ customer }) => {
    settle(customer, kind);
    carryOut?.(customer);
    return redirectTo(`${path}/signed`);
  }),

  [`${path}/signed`]: forCustomer(() => ({
    title: 'Thanks, that’s signed',
    lead: 'We’ve emailed you a copy.',
    picture: 'successSpot',
    content: button('Done', '/app/tab/home', 'primary', {
      tag: customerActions.webviewEvents.CCA_SUCCESS,
    }),
  })),
});

/** Renews the contracts that end within a year. Rolling contracts have no end. */
function renewForOneYear({ me }: Persona) {
  const renewed = contract(12, 365);
  for (const product of me.portfolio?.products ?? []) {
    const { endDate } = product.contract ?? {};
    if (endDate && endDate < `${renewed.endDate}`) product.contract = renewed;
  }
}

export const agreements: Journey = {
  ...sign(
    '/credit-agreement',
    'CREDIT_AGREEMENT',
    {
      title: 'Your credit agreement',
      lead: 'You have 14 days to change your mind, and can pay it off early at any time.',
      picture: 'agreementSpot',
    },
    facts(
      [
        ['For', 'Lumira 65″'],
        ['48 monthly payments of', '£24.00'],
        ['Interest', '0% APR'],
        ['Total to pay', '£1,152.00'],
      ],
      { hasTotal: true },
    ),
  ),
  ...sign(
    '/myaccount/renew',
    'RECONTRACTING',
    {
      title: 'Another year with Orvo',
      lead: 'Keep everything you have, at the price you pay today.',
      picture: 'livingRoom',
    },
    ticks([
      'Your price is held for 12 months',
      'No engineer, no new kit, no interruption',
      'You have 31 days to change your mind',
    ]),
    renewForOneYear,
  ),
};
