import { EmailType } from 'core/gateway/schema';
import { type UserProfileQuery, useUserProfileQuery } from 'core/operations/userProfile.generated';
import { EMAIL_ALIAS_MISMATCH_SHOWN } from 'core/session/userStorageKeys';
import { useStorage } from 'core/storage/useStorage';

const selectEmailAlias = ({ identity }: UserProfileQuery) =>
  identity?.availableEmails?.find(({ type }) => type === EmailType.Alias);

/**
 * Returns the account's email address and the one used to sign in. If both are known and differ,
 * `EmailMismatchScreen` is shown.
 */
export function useEmailIdentity(enabled: boolean) {
  const [seenScreen = false, setSeenEmailMismatchScreen] = useStorage<boolean>(
    EMAIL_ALIAS_MISMATCH_SHOWN,
    false,
  );
  const { data: emailAlias } = useUserProfileQuery(
    {},
    { enabled: enabled && !seenScreen, select: selectEmailAlias },
  );
  // Always empty, because the app has no source for this address yet. Until it has one,
  // `EmailMismatchScreen` never appears.
  const identityEmailFromToken: string = '';

  return { emailAlias, identityEmailFromToken, seenScreen, setSeenEmailMismatchScreen };
}
