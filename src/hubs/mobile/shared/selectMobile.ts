import { formatLatestBill } from 'account/bills/selectUserBills';
import type { MobileQuery } from 'core/operations/mobile/mobile.generated';
import { isDefined } from 'helpers/values';
import { createHandsets } from './Handset';
import { Plans } from './Plans';
import { findPlans } from './partialResponses';

export function selectMobile(response: MobileQuery) {
  const { mobile, me } = response;
  const plans = findPlans(response);
  const stashpot = mobile?.account?.stashpot;
  const { type, currency, status, subStatus, bills, balance } = me?.billingAccount?.[0] ?? {};
  return {
    currentBalance: stashpot?.currentBalance,
    hasEnoughDataToRoll: stashpot?.hasEnoughDataToRoll ?? false,
    handsets: createHandsets(
      mobile?.devices?.filter(isDefined) ?? [],
      me?.mobile?.handsets?.filter(isDefined) ?? [],
    ),
    /** Undefined if the plans are unknown. */
    plans: plans && new Plans(plans),
    bills: { type, currency, status, subStatus, bills, latestBill: formatLatestBill(bills ?? []) },
    balance,
  };
}

export function selectStashBank({ mobile, me }: MobileQuery) {
  const stashpot = mobile?.account?.stashpot;
  return {
    stashpot,
    currentBalance: stashpot?.currentBalance,
    startOfNextBill: me?.billingAccount?.[0]?.predictedBills?.[0]?.fromDate,
  };
}
