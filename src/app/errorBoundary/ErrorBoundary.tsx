import { type Query, useQueryClient } from '@tanstack/react-query';
import { clearStoredResponses } from 'core/gateway/offlineCache';
import { isFromEarlierRun } from 'core/isFromEarlierRun';
import { OAuth2Context, useOAuth2 } from 'core/session/useOAuth2';
import { ErrorLayout } from 'design/status/ErrorLayout';
import { useCrashReport } from 'design/status/useErrorReport';
import { noop } from 'helpers/values';
import { restart } from 'platform/restart';
import {
  Component,
  type ComponentProps,
  type PropsWithChildren,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { SessionProvider } from '../signIn/SessionProvider';
import { TMSNotifier } from './TMSNotifier';

type State = { hasError: boolean; error?: unknown };

/** Shows a way out when the app cannot be drawn. */
export class ErrorBoundary extends Component<ComponentProps<typeof SessionProvider>, State> {
  static getDerivedStateFromError = (error: unknown): State => ({ hasError: true, error });

  state: State = { hasError: false };

  /** What lasted through a second try is no fault of the stored answers, whatever the clock says. */
  hasRetried = false;

  renderAgain = () => this.setState({ hasError: false });

  retry = () => {
    this.hasRetried = true;
    this.renderAgain();
  };

  handleRestart = () => {
    this.renderAgain();
    restart();
  };

  render() {
    const { save, children } = this.props;
    if (this.state.hasError) {
      // The page offers to sign out, and what it replaces held the session.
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
 * A stored answer may be what could not be drawn, and would be again at every start. So all answers
 * go, and if some were from an earlier run, the app gets another try before the customer hears of it.
 */
function ClearCachedResponses({ crash, retry, children }: ClearProps) {
  const queryClient = useQueryClient();
  const [canRetry] = useState(() => !!retry && queryClient.getQueryCache().getAll().some(isStored));

  const forget = useEffectEvent(() => {
    queryClient.clear();
    clearStoredResponses().catch(noop);
    if (canRetry) retry?.();
  });
  useEffect(() => forget(), []);

  // The page reports what it shows by itself.
  useCrashReport(canRetry ? crash : undefined);
  return canRetry ? null : children;
}

const isStored = ({ state }: Query) => state.data !== undefined && isFromEarlierRun(state);

type RestartProps = PropsWithChildren<{ restart(): void }>;

/** Leads whoever signs out here to the login screen, which this page would hide. */
function RestartAfterLogout({ restart, children }: RestartProps) {
  const session = useOAuth2();
  const logout = () => session.logout().then(restart);
  return <OAuth2Context value={{ ...session, logout }}>{children}</OAuth2Context>;
}
