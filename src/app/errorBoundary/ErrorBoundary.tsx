import { type Query, useQueryClient } from '@tanstack/react-query';
import { clearStoredResponses } from 'core/gateway/cache/offlineCache';
import { isFromEarlierRun } from 'core/loading/isFromEarlierRun';
import { OAuth2Context, useOAuth2 } from 'core/session/useOAuth2';
import { forgetAddress } from 'design/navigation/forgetAddress';
import { ErrorLayout } from 'design/status/ErrorLayout';
import { useCrashReport } from 'design/status/useErrorReport';
import { noop } from 'helpers/values';
import { restart } from 'platform/restart';
import {
  Component,
  type ComponentProps,
  type PropsWithChildren,
  use,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { LinkInboxContext } from 'webPages/links/LinkInbox';
import { SessionProvider } from '../signIn/SessionProvider';
import { TMSNotifier } from './TMSNotifier';

type State = { hasError: boolean; error?: unknown };

/** Shows an error page with a restart button if the app fails to render. */
export class ErrorBoundary extends Component<ComponentProps<typeof SessionProvider>, State> {
  static getDerivedStateFromError = (error: unknown): State => ({ hasError: true, error });

  state: State = { hasError: false };

  /** Set after one retry. An error that survives it was not caused by cached responses. */
  hasRetried = false;

  renderAgain = () => this.setState({ hasError: false });

  retry = () => {
    this.hasRetried = true;
    this.renderAgain();
  };

  handleRestart = () => {
    // In a browser, the reload would otherwise open the screen that has just failed.
    forgetAddress();
    this.renderAgain();
    restart();
  };

  render() {
    const { save, children } = this.props;
    if (this.state.hasError) {
      // The error page offers a sign-out, but it replaces the tree that provided the session. It
      // therefore needs a session provider of its own.
      return (
        <SessionProvider save={save}>
          <ClearCachedResponses
            crash={this.state.error}
            retry={this.hasRetried ? undefined : this.retry}
          >
            <RestartAfterLogout restart={this.handleRestart}>
              <ErrorLayout
                error={this.state.error}
                errorFromBoundary
                bodyText=""
                onPress={this.handleRestart}
              />
            </RestartAfterLogout>
          </ClearCachedResponses>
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

type ClearProps = PropsWithChildren<{ crash: unknown; retry: (() => void) | undefined }>;

/**
 * Clears all cached responses, because one of them may have caused the error and would cause it
 * again at every start. If any of them were from an earlier run, renders the app again instead of
 * the error page.
 */
function ClearCachedResponses({ crash, retry, children }: ClearProps) {
  const queryClient = useQueryClient();
  const inbox = use(LinkInboxContext);
  const [canRetry] = useState(() => !!retry && queryClient.getQueryCache().getAll().some(isStored));

  const forget = useEffectEvent(() => {
    queryClient.clear();
    clearStoredResponses().catch(noop);
    if (!canRetry) return;
    inbox.restore();
    retry?.();
  });
  useEffect(() => forget(), []);

  // Report the error here only if the app renders again. Otherwise, the error page reports it.
  useCrashReport(canRetry ? crash : undefined);
  return canRetry ? null : children;
}

const isStored = ({ state }: Query) => state.data !== undefined && isFromEarlierRun(state);

type RestartProps = PropsWithChildren<{ restart(): void }>;

/** Restarts the app after a sign-out, because this page would otherwise hide the login screen. */
function RestartAfterLogout({ restart, children }: RestartProps) {
  const session = useOAuth2();
  const logout = () => session.logout().then(restart);
  return <OAuth2Context value={{ ...session, logout }}>{children}</OAuth2Context>;
}
