import { useQueryClient } from '@tanstack/react-query';
import { forgetStoredAnswers } from 'core/gateway/offlineCache';
import { OAuth2Context, useOAuth2 } from 'core/session/useOAuth2';
import { ErrorLayout } from 'design/status/ErrorLayout';
import { noop } from 'helpers/values';
import { restart } from 'platform/restart';
import { Component, type ComponentProps, type PropsWithChildren, useEffect } from 'react';
import { SessionProvider } from '../signIn/SessionProvider';
import { TMSNotifier } from './TMSNotifier';

type State = { hasError: boolean; error?: unknown };

/** Shows a way out when the app cannot be drawn. */
export class ErrorBoundary extends Component<ComponentProps<typeof SessionProvider>, State> {
  static getDerivedStateFromError = (error: unknown): State => ({ hasError: true, error });

  state: State = { hasError: false };

  handleRestart = () => {
    this.setState({ hasError: false });
    restart();
  };

  render() {
    const { save, children } = this.props;
    if (this.state.hasError) {
      // The page offers to sign out, and what it replaces held the session.
      return (
        <SessionProvider save={save}>
          <ForgetAnswers />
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

/** One of them may be what could not be drawn, and would be again at every start. */
function ForgetAnswers() {
  const queryClient = useQueryClient();
  useEffect(() => {
    queryClient.clear();
    forgetStoredAnswers().catch(noop);
  }, [queryClient]);
  return null;
}

type RestartProps = PropsWithChildren<{ restart(): void }>;

/** Leads whoever signs out here to the login screen, which this page would hide. */
function RestartAfterLogout({ restart, children }: RestartProps) {
  const session = useOAuth2();
  const logout = () => session.logout().then(restart);
  return <OAuth2Context value={{ ...session, logout }}>{children}</OAuth2Context>;
}
