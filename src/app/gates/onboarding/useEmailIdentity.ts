import { EmailType } from 'core/gateway/schema';
import { type UserProfileQuery, useUserProfileQuery } from 'core/operations/userProfile.generated';
import { EMAIL_ALIAS_MISMATCH_SHOWN } from 'core/session/userStorageKeys';
import { useStorage } from 'core/storage/useStorage';

const selectEmailAlias = ({ identity }: UserProfileQuery) =>
  identity?.availableEmails?.find(({ type }) => type === EmailType.Alias);

/** Returns the account's email address and the one used to sign in. They should be the same. */
export function useEmailIdentity(enabled: boolean) {
  const [seenScreen = false, setSeenEmailMismatchScreen] = useStorage<boolean>(
    EMAIL_ALIAS_MISMATCH_SHOWN,
    false,
  );
  const { data: emailAlias } = useUserProfileQuery(
    {},
    { enabled: enabled && !seenScreen, select: selectEmailAlias },
  );
  // The identity provider's tokens do not contain an email address yet.
  const identityEmailFromToken: string = '';

  return { emailAlias, identityEmailFromToken, seenScreen, setSeenEmailMismatchScreen };
}
