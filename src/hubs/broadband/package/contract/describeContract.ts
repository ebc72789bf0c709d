import { ProductContract } from 'core/products';

const pod = 'zuviz3.packagePlayback.broadband';

/** Which of the editors' sections and buttons tell of a contract, and the values in their texts. */
export function describeContract(
  contract: ProductContract | null | undefined,
  isRoiCustomer: boolean,
) {
  const status = contract?.contractStatus ?? ProductContract.ROLLING_CONTRACT;
  // Without an end date a contract's days and progress are not numbers.
  const term = contract?.contractEndDate ? contract : undefined;

  return {
    sectionKey: `.contractStatus.${status}`,
    viewPackageKey: `${pod}.contractStatus${isRoiCustomer ? 'Roi' : ''}.${status}.cta`,
    seeBillKey: `${pod}.contractStatus.seeBill.${status}.cta`,
    fieldData: {
      daysRemaining: term ? String(Math.max(term.daysRemaining, 0)) : '',
      contractEndDate: term?.contractEndDate ?? '',
    },
    /** From 0 to 100; absent where there is no term to pass through. */
    progress: term && (term.percentCompleted || 0),
  };
}
