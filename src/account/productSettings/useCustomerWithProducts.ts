import { isUnknown, selectCustomer } from 'core/customer';
import { getLoadState } from 'core/loading/getLoadState';
import { type UserProfileQuery, useUserProfileQuery } from 'core/operations/userProfile.generated';

function selectCustomerWithProducts(profile: UserProfileQuery) {
  if (isUnknown(profile.me?.portfolio)) throw new Error('The portfolio is missing');
  return selectCustomer(profile);
}

/** Returns the customer once their products have loaded. */
export function useCustomerWithProducts() {
  const profile = useUserProfileQuery({}, { select: selectCustomerWithProducts });
  const { isLoading, isError, error } = getLoadState(profile);
  return {
    customer: profile.data,
    loadState: { isLoading, isError, error, retry: () => void profile.refetch() },
  };
}
