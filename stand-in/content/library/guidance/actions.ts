import { actions, link, opens } from '../../editor';
import { openChecklist } from '../welcome/checklist';

const firstBill = link.to('CUSTOMER_GUIDANCE_NAVIGATOR', 'CUSTOMER_GUIDANCE_MODAL', {
  pod: '.lumiraFirstBill',
});

/** The targets of Home's updates and action cards. */
export const highlightActions = actions({
  unread_messages_action: ['Read your message', opens.inApp('/messages')],
  cancelled_mandate_action: ['Set up a Direct Debit', opens.inApp('/bill/direct-debit')],
  debt_payment_failure_zelt_action: ['Pay your bill', opens.inApp('/bill/pay')],
  'view-bill': ['See your bill', opens.inApp('/bill')],
  'lumira-first-bill': ['Your first bill, explained', opens.inApp(firstBill)],
  'tv-checklist': ['Set up your TV', opens.inApp(openChecklist)],
  'track-order': ['Track your order', opens.inApp('/myorders')],
  CREDIT_AGREEMENT: ['Sign your agreement', opens.inApp('/credit-agreement')],
  'tripleplay-recontracting': ['Renew your contract', opens.inApp('/myaccount/renew')],
  // Has no target, because the app opens its own eSIM screens.
  'install-esim': ['Install your eSIM'],
});
