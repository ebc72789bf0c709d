import { isRaised, settle } from '../../highlights/raised';
import type { Persona } from '../../personas/persona';
import { choices, facts, field, notice, quietForm } from '../blocks';
import { forCustomer, type Journey, type Page, redirectTo } from '../journey';
import { itemise } from './bill';

const askForAccount = (isWrong: boolean): Page => ({
  title: 'Set up a Direct Debit',
  lead: 'We’ll always tell you ten days before we take a payment.',
  picture: 'paymentSpot',
  content: [
    ...(isWrong ? [notice('An account number has eight digits. Please check yours.', 'bad')] : []),
    quietForm(
      { to: '/bill/direct-debit', submit: 'Set up Direct Debit' },
      field({
        name: 'account',
        label: 'Account number',
        hint: 'No bank is asked here: any eight digits will do.',
      }),
    ),
  ],
});

function askForPayment(customer: Persona): Page {
  const [, total = ''] = itemise(customer).at(-1) ?? [];
  return {
    title: 'Let’s get you up to date',
    lead: 'Your bank turned down last month’s Direct Debit. It happens, and there’s no fee.',
    picture: 'paymentMissedSpot',
    content: [
      facts([['To pay today', total]], { hasTotal: true }),
      quietForm(
        { to: '/bill/pay', submit: `Pay ${total}` },
        choices('How would you like to pay?', 'method', [
          { value: 'card', title: 'Your saved card', text: 'Ending in 4417' },
          {
            value: 'bank',
            title: 'Straight from your bank',
            text: 'Approve it in your bank’s app',
          },
        ]),
      ),
    ],
  };
}

/** Pages on which customers solve problems with a payment. */
export const payments: Journey = {
  '/bill/pay': forCustomer(({ customer }) =>
    isRaised(customer, 'FAILED_PAYMENT')
      ? askForPayment(customer)
      : {
          title: 'You’re all paid up',
          lead: 'Thank you. Your next bill goes by Direct Debit as usual.',
          picture: 'successSpot',
        },
  ),

  'POST /bill/pay': forCustomer(({ customer }) => {
    settle(customer, 'FAILED_PAYMENT');
    if (customer.loyalty?.barredBy?.code === 'IN_ARREARS') customer.loyalty.barredBy = undefined;
    return redirectTo('/bill/pay');
  }),

  '/bill/direct-debit': forCustomer(({ customer, url }) =>
    isRaised(customer, 'CANCELLED_MANDATE')
      ? askForAccount(url.searchParams.has('wrong'))
      : {
          title: 'Your Direct Debit is set up',
          lead: 'Your bills will be paid on time, without you lifting a finger.',
          picture: 'successSpot',
        },
  ),

  'POST /bill/direct-debit': forCustomer(({ customer, form: sent }) => {
    if (!/^\d{8}$/.test(sent.get('account')?.trim() ?? '')) {
      return redirectTo('/bill/direct-debit?wrong');
    }
    settle(customer, 'CANCELLED_MANDATE');
    return redirectTo('/bill/direct-debit');
  }),
};
