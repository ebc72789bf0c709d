import { components } from 'config/copy/components';
import type { selectUserProfile } from 'core/customer';
import { BillingAccountType } from 'core/gateway/schema';
import { formatCurrency } from 'helpers/format';
import { isDefined, isNotEmpty } from 'helpers/values';
import type { UserBills } from './selectUserBills';

export type BilledAccount = Partial<Pick<UserBills, 'currency' | 'bills' | 'latestBill'>>;

export type BilledProducts = Partial<
  Pick<ReturnType<typeof selectUserProfile>, 'hasTv' | 'hasBroadband' | 'hasTalk'>
>;

const { titleText: titles, default: labels } = components.billTile;

export const billPages = {
  all: '/bill',
  mobile: '/bill/mobile',
  home: '/bill/tv-broadband-talk',
} as const;

function nameHomeBill({ hasTv, hasBroadband, hasTalk }: BilledProducts) {
  // Null means that the customer does not have the service, and undefined that this is unknown.
  if ([hasTv, hasBroadband, hasTalk].includes(undefined)) return titles.unknown;
  if (!hasBroadband && !hasTalk) return titles.tv;
  if (hasTv) return titles.triplePlay;
  if (hasBroadband && hasTalk) return titles.broadband;
  return hasBroadband ? titles.bbOnly : titles.talk;
}

/** Returns the bill's title, and the path of its page on the website. */
export function nameBill(portfolio: BilledProducts | undefined, type: BillingAccountType) {
  if (!portfolio) return { title: '', page: '' };
  return type === BillingAccountType.Mobile
    ? { title: titles.mobile, page: billPages.mobile }
    : { title: nameHomeBill(portfolio), page: billPages.home };
}

/**
 * Returns the billing period, the total and the due date, each on a line of its own. Leaves out what
 * is unknown, and the due date if there is nothing to pay. The total of an account in credit is
 * negative.
 */
export function summariseBill({ currency, latestBill }: BilledAccount) {
  const { billingPeriod, total, paymentDueDate } = latestBill ?? {};
  const hasTotal = isDefined(total);
  const sign = `${hasTotal && total < 0 ? '-' : ''}${formatCurrency(currency)}`;
  const amount = currency && hasTotal ? `${sign}${Math.abs(total).toFixed(2)}` : undefined;
  const dueDate = hasTotal && total <= 0 ? undefined : paymentDueDate;
  return [
    billingPeriod,
    amount && `${labels.billTotal}: ${amount}`,
    dueDate && `${labels.paymentDue}: ${dueDate}`,
  ].filter(isNotEmpty);
}
