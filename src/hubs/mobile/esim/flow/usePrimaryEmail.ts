import { getPrimaryEmail } from 'core/customer/profile';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { escapeMarkdown } from 'helpers/text';

/** Where the confirmation code was sent. Once it is known, a failed refetch changes nothing. */
export function usePrimaryEmail() {
  const { data, isPending, isLoadingError, refetch } = useUserProfileQuery(
    {},
    { select: getPrimaryEmail },
  );
  return { inMarkdown: escapeMarkdown(data ?? ''), isPending, isLoadingError, refetch };
}
