import { EmailType } from 'core/gateway/schema';
import { type UserProfileQuery, useUserProfileQuery } from 'core/operations/userProfile.generated';
import { EMAIL_ALIAS_MISMATCH_SHOWN } from 'core/session/userStorageKeys';
import { useStorage } from 'core/storage/useStorage';

const selectEmailAlias = ({ identity }: UserProfileQuery) =>
  identity?.availableEmails?.find(({ type }) => type === EmailType.Alias);

/** The two addresses that should be the same: the account's, and the one signed in with. */
export function useEmailIdentity(enabled: boolean) {
  const [seenScreen = false, setSeenEmailMismatchScreen] = useStorage<boolean>(
    EMAIL_ALIAS_MISMATCH_SHOWN,
    false,
  );
  const { data: emailAlias } = useUserProfileQuery(
    {},
    { enabled: enabled && !seenScreen, select: selectEmailAlias },
  );
  // The identity provider's tokens name no address so far.
  const identityEmailFromToken: string = '';

  return { emailAlias, identityEmailFromToken, seenScreen, setSeenEmailMismatchScreen };
}
