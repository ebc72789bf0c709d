import { getPrimaryEmail } from 'core/customer/profile';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { escapeMarkdown } from 'helpers/text';

/**
 * Returns the address that the confirmation code was sent to. Once it has loaded, a failed refetch
 * causes no error.
 */
export function usePrimaryEmail() {
  const { data, isPending, isLoadingError, error, refetch } = useUserProfileQuery(
    {},
    { select: getPrimaryEmail },
  );
  return { inMarkdown: escapeMarkdown(data ?? ''), isPending, isLoadingError, error, refetch };
}
