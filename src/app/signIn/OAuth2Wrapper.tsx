import { useAppDispatch, useAppSelector } from 'core/store';
import { nobodyIsSignedIn } from 'core/store/signOutListener';
import { LoadingAnimationScreen } from 'design/splash/LoadingAnimationScreen';
import { noop } from 'helpers/values';
import { cookies } from 'platform/cookies';
import { type ComponentProps, type PropsWithChildren, useEffect } from 'react';
import { LoginScreen } from './LoginScreen';
import { OAuth2Monitor } from './OAuth2Monitor';
import { SessionProvider } from './SessionProvider';
import { useOAuth2RetryRevocationFailedTokens } from './useOAuth2RetryRevocationFailedTokens';
import { useReloadAfterBack } from './useReloadAfterBack';
import { useStartUpRefresh } from './useStartUpRefresh';
import { useSyncBrowserTabs } from './useSyncBrowserTabs';

function SignInGate({ children }: PropsWithChildren) {
  const isAuthenticated = useAppSelector(({ user }) => user.isAuthenticated);
  const isReady = useStartUpRefresh(isAuthenticated);
  useOAuth2RetryRevocationFailedTokens();
  useSyncBrowserTabs(useAppSelector(({ user }) => user.signInId));
  useReloadAfterBack();

  const dispatch = useAppDispatch();
  useEffect(() => {
    if (isAuthenticated) return;
    dispatch(nobodyIsSignedIn());
    // A response that was in flight during the sign-out may have set a cookie again.
    cookies.clear().catch(noop);
  }, [isAuthenticated, dispatch]);

  if (!isAuthenticated) return <LoginScreen />;
  if (!isReady) return <LoadingAnimationScreen isPlaceholder />;
  return <OAuth2Monitor>{children}</OAuth2Monitor>;
}

/** Renders its children for signed-in customers, and the login screen for everyone else. */
export const OAuth2Wrapper = ({ save, children }: ComponentProps<typeof SessionProvider>) => (
  <SessionProvider save={save}>
    <SignInGate>{children}</SignInGate>
  </SessionProvider>
);
