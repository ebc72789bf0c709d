import { authorisation } from 'core/session/authorisation';
import { useAppSelector } from 'core/store';
import { signIn } from 'platform/signIn';
import { type PropsWithChildren, useEffect } from 'react';

/** A returning customer's tokens are renewed soon: where to is looked up beside the settings. */
export function IdentityProviderPrefetch({ children }: PropsWithChildren) {
  const isAuthenticated = useAppSelector(({ user }) => user.isAuthenticated);
  useEffect(() => {
    if (isAuthenticated) signIn.prepare(authorisation);
  }, [isAuthenticated]);

  return children;
}
