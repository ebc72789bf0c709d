import type { ActionsEnum } from 'core/gateway/schema';
import type { Persona } from '../../personas/persona';
import { field, form, notice } from '../blocks';
import { forCustomer, type Journey, type Page, redirectTo } from '../journey';

const complete = { tag: 'orvo.hook.web.onboarding.complete' };

const getEmail = ({ me }: Persona) => me.personalDetails?.contact?.email;

function strikeOff(customer: Persona, ...done: ActionsEnum[]) {
  customer.pendingActions = customer.pendingActions.filter((action) => !done.includes(action));
}

const askForCode = (customer: Persona, isWrong = false): Page => ({
  title: 'Check your inbox',
  lead: `We’ve sent a six-digit code to ${getEmail(customer)}, so we know it’s really you.`,
  picture: 'unreadMessageSpot',
  content: [
    ...(isWrong ? [notice('That code doesn’t look right. Please try again.', 'bad')] : []),
    form(
      { to: '/onboard/zelt', submit: 'Verify email address' },
      field({
        name: 'code',
        label: 'Your code',
        hint: 'No email is sent here: any six digits will do.',
      }),
    ),
  ],
});

/** What some customers have to do before they can use the app. */
export const onboarding: Journey = {
  '/onboard/zelt': forCustomer(({ customer }) => askForCode(customer)),

  'POST /onboard/zelt': forCustomer(({ customer, form: sent }) => {
    if (!/^\d{6}$/.test(sent.get('code')?.trim() ?? '')) return askForCode(customer, true);
    strikeOff(customer, 'VERIFY_EMAIL', 'VALIDATE_ACCOUNT_OWNERSHIP');
    return redirectTo('/onboard/zelt/done');
  }),

  '/onboard/zelt/done': forCustomer(() => ({
    title: 'Thanks, that’s verified',
    lead: 'We’re opening My Orvo for you now.',
    picture: 'successSpot',
    publishes: complete,
  })),

  '/onboard/legacy': forCustomer(({ customer }) => ({
    title: 'Add your email address',
    lead: 'We’ll use it to tell you when your bill is ready, and to help you back in if you forget your password.',
    picture: 'accountSpot',
    content: form(
      { to: '/onboard/legacy', submit: 'Save and continue' },
      field({ name: 'email', label: 'Email address', type: 'email', value: getEmail(customer) }),
    ),
  })),

  'POST /onboard/legacy': forCustomer(({ customer }) => {
    strikeOff(customer, 'ADD_EMAIL_ADDRESS', 'LEGACY_VERIFY_EMAIL');
    customer.refused = customer.refused.filter((permission) => permission !== 'CAN_ACCESS_KOVA');
    return redirectTo('/onboard/legacy/done');
  }),

  '/onboard/legacy/done': forCustomer(() => ({
    title: 'You’re all set',
    lead: 'We’re opening My Orvo for you now.',
    picture: 'successSpot',
    publishes: complete,
    thenGoesTo: '/app/signin/setup/complete',
  })),

  '/app/signin/setup/complete': () => ({ title: 'Welcome to My Orvo', picture: 'successSpot' }),
};
