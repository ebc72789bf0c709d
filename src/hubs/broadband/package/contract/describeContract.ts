import { ProductContract } from 'core/products';

const pod = 'zuviz3.packagePlayback.broadband';

/**
 * Returns the CMS keys that match the state of the contract, and the values for the placeholders in
 * the CMS text.
 */
export function describeContract(
  contract: ProductContract | null | undefined,
  isRoiCustomer: boolean,
) {
  const status = contract?.contractStatus ?? ProductContract.ROLLING_CONTRACT;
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
    /** False if the CMS text would have gaps. */
    hasText: status === ProductContract.ROLLING_CONTRACT || term !== undefined,
    /** From 0 to 100, or undefined if the contract has no end date. */
    progress: term && (term.percentCompleted || 0),
  };
}
