import { BillingAccountType } from 'core/gateway/schema';
import { useUserBillsQuery } from 'core/operations/userBills.generated';
import { selectUserBills } from './selectUserBills';

/** Fetches the latest bill for TV, broadband and talk, which share one account. */
export const useLatestBill = () =>
  useUserBillsQuery(
    { isLatest: true, type: BillingAccountType.TriplePlay },
    { select: selectUserBills },
  );
