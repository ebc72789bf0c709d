import { selectCustomer } from 'core/customer';
import { getLoadState } from 'core/loading/getLoadState';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';

/** Returns the customer once their products have loaded. */
export function useCustomerWithProducts() {
  const profile = useUserProfileQuery({}, { select: selectCustomer });
  const { isLoading, isError } = getLoadState(profile);
  const refresh = () => void profile.refetch();
  return { customer: profile.data, refresh, loadState: { isLoading, isError, retry: refresh } };
}
