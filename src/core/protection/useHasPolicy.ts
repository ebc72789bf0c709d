import { useOrvoProtectQuery } from 'core/operations/protection/orvoProtect.generated';

/** True if the customer has home insurance from the operator. False while this is not known. */
export const useHasPolicy = () =>
  useOrvoProtectQuery().data?.policyDetails?.CustomerPolicies?.hasPolicy === true;
