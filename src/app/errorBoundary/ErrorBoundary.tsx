import { useQueryClient } from '@tanstack/react-query';
import { clearStoredResponses } from 'core/gateway/cache/offlineCache';
import { OAuth2Context, useOAuth2 } from 'core/session/useOAuth2';
import { forgetAddress } from 'design/navigation/forgetAddress';
import { ErrorLayout } from 'design/status/ErrorLayout';
import { noop } from 'helpers/values';
import { restart } from 'platform/restart';
import { Component, type ComponentProps, type PropsWithChildren, useEffect } from 'react';
import { SessionProvider } from '../signIn/SessionProvider';
import { TMSNotifier } from './TMSNotifier';

type State = { hasError: boolean; error?: unknown };

/** Shows an error page with a restart button if the app fails to render. */
export class ErrorBoundary extends Component<ComponentProps<typeof SessionProvider>, State> {
  static getDerivedStateFromError = (error: unknown): State => ({ hasError: true, error });

  state: State = { hasError: false };

  handleRestart = () => {
    // In a browser, the reload would otherwise open the screen that has just failed.
    forgetAddress();
    this.setState({ hasError: false });
    restart();
  };

  render() {
    const { save, children } = this.props;
    if (this.state.hasError) {
      // The error page offers a sign-out, but it replaces the tree that provided the session. It
      // therefore needs a session provider of its own.
      return (
        <SessionProvider save={save}>
          <ClearCachedResponses />
          <RestartAfterLogout restart={this.handleRestart}>
            <ErrorLayout
              error={this.state.error}
              errorFromBoundary
              bodyText=""
              onPress={this.handleRestart}
            />
          </RestartAfterLogout>
        </SessionProvider>
      );
    }
    return (
      <>
        <TMSNotifier />
        {children}
      </>
    );
  }
}

/**
 * Clears all cached responses, because one of them may have caused the error and would cause it
 * again at every start.
 */
function ClearCachedResponses() {
  const queryClient = useQueryClient();
  useEffect(() => {
    queryClient.clear();
    clearStoredResponses().catch(noop);
  }, [queryClient]);
  return null;
}

type RestartProps = PropsWithChildren<{ restart(): void }>;

/** Restarts the app after a sign-out, because this page would otherwise hide the login screen. */
function RestartAfterLogout({ restart, children }: RestartProps) {
  const session = useOAuth2();
  const logout = () => session.logout().then(restart);
  return <OAuth2Context value={{ ...session, logout }}>{children}</OAuth2Context>;
}
