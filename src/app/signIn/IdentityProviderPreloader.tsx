import { authorisation } from 'core/signIn/authorisation';
import { useAppSelector } from 'core/store';
import { signIn } from 'platform/signIn';
import { type PropsWithChildren, useEffect } from 'react';

/**
 * Looks up the identity provider's endpoints while the remote settings load. A returning customer
 * needs them soon after, to refresh their tokens.
 */
export function IdentityProviderPreloader({ children }: PropsWithChildren) {
  const isAuthenticated = useAppSelector(({ user }) => user.isAuthenticated);
  useEffect(() => {
    if (isAuthenticated) signIn.prepare(authorisation);
  }, [isAuthenticated]);

  return children;
}
