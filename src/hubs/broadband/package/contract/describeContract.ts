import { ProductContract } from 'core/products';

const pod = 'zuviz3.packagePlayback.broadband';

const { IN_CONTRACT, IN_RENEWAL_WINDOW, ROLLING_CONTRACT } = ProductContract;

/**
 * Returns the CMS keys that match the state of the contract, and the values for the placeholders in
 * the CMS text.
 */
export function describeContract(
  contract: ProductContract | null | undefined,
  isRoiCustomer: boolean,
  hasOrderedLine = false,
) {
  const current = contract?.contractStatus ?? ROLLING_CONTRACT;
  // Customers who have ordered another line have already chosen their next deal.
  const status = hasOrderedLine && current === IN_RENEWAL_WINDOW ? IN_CONTRACT : current;
  // Without an end date, the days remaining and the percentage are NaN.
  const term = contract?.contractEndDate ? contract : undefined;

  return {
    sectionKey: `.contractStatus.${status}`,
    viewPackageKey: `${pod}.contractStatus${isRoiCustomer ? 'Roi' : ''}.${status}.cta`,
    seeBillKey: `${pod}.contractStatus.seeBill.${status}.cta`,
    fieldData: {
      daysRemaining: term ? String(Math.max(term.daysRemaining, 0)) : '',
      contractEndDate: term?.contractEndDate ?? '',
    },
    /** False if the CMS text would have gaps, or would say that an ended contract still runs. */
    hasText:
      status === ROLLING_CONTRACT ||
      (term !== undefined && !(status === IN_CONTRACT && term.daysRemaining < 0)),
    /** From 0 to 100, or undefined if the contract has no end date. */
    progress: term && (term.percentCompleted || 0),
  };
}
