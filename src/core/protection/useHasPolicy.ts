import { useOrvoProtectQuery } from 'core/operations/protection/orvoProtect.generated';

/** Whether the customer is known to have insured their home with the operator. */
export const useHasPolicy = () =>
  useOrvoProtectQuery().data?.policyDetails?.CustomerPolicies?.hasPolicy === true;
