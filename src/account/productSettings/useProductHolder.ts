import { selectCustomer } from 'core/customer';
import { type UserProfileQuery, useUserProfileQuery } from 'core/operations/userProfile.generated';
import { useState } from 'react';

/** A profile can come without its portfolio, which does not say that nothing is held. */
const select = (profile: UserProfileQuery) =>
  profile.me?.portfolio ? selectCustomer(profile) : null;

/** The customer, once it is known what they hold. A refresh that fails takes nothing away. */
export function useProductHolder() {
  const { data, isPending, isFetching, refetch } = useUserProfileQuery({}, { select });
  const [customer, setCustomer] = useState(data);
  if (data && data !== customer) setCustomer(data);

  const isLoading = !customer && (isPending || isFetching);
  const refresh = () => void refetch();
  return {
    customer,
    refresh,
    frame: { isLoading, isError: !customer && !isLoading, retry: refresh },
  };
}
