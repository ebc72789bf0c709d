import type { Persona } from '../../personas/persona';
import { choices, field, notice, quietForm } from '../blocks';
import { forCustomer, type Journey, type Page, redirectTo } from '../journey';

const getPostCode = ({ me }: Persona) => me.customerDetails?.addresses?.[0]?.postCode;

const compact = (postCode?: string | null) => postCode?.replaceAll(' ', '').toUpperCase();

const askForAccount = (customer: Persona, isUnknown: boolean): Page => ({
  title: 'Let’s find your account',
  lead: 'Two quick answers, and everything you have with us is in one place.',
  picture: 'searchSpot',
  content: [
    ...(isUnknown ? [notice('We couldn’t find an account at that postcode.', 'bad')] : []),
    quietForm(
      { to: '/link-account', submit: 'Link my account' },
      choices('What do you have with Orvo?', 'holds', [
        { value: 'mobile', title: 'Just mobile' },
        { value: 'home', title: 'TV, broadband or talk' },
      ]),
      field({ name: 'postCode', label: 'Postcode on your bill', value: getPostCode(customer) }),
    ),
  ],
});

/**
 * Links a sign-in to the customer's records. For mobile customers, the mobile settings then open.
 */
export const linkAccount: Journey = {
  '/link-account': forCustomer(({ customer, url }) =>
    askForAccount(customer, url.searchParams.has('unknown')),
  ),

  'POST /link-account': forCustomer(({ customer, form: sent }) => {
    const isTheirs = compact(sent.get('postCode')) === compact(getPostCode(customer));
    if (!isTheirs) return redirectTo('/link-account?unknown');
    customer.partyId ??= `party-${customer.id}`;
    const isMobile = sent.get('holds') === 'mobile';
    return redirectTo(isMobile ? '/productsettings/mobile' : '/partyid-linking-success');
  }),

  '/partyid-linking-success': forCustomer(() => ({
    title: 'Your account is linked',
    picture: 'successSpot',
  })),
};
