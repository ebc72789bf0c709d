import { type Query, useQueryClient } from '@tanstack/react-query';
import { forgetStoredAnswers } from 'core/gateway/offlineCache';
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
  hasDrawnAnew = false;

  drawAnew = () => this.setState({ hasError: false });

  tryAgain = () => {
    this.hasDrawnAnew = true;
    this.drawAnew();
  };

  handleRestart = () => {
    this.drawAnew();
    restart();
  };

  render() {
    const { save, children } = this.props;
    if (this.state.hasError) {
      // The page offers to sign out, and what it replaces held the session.
      return (
        <SessionProvider save={save}>
          <WithoutStoredAnswers
            crash={this.state.error}
            tryAgain={this.hasDrawnAnew ? undefined : this.tryAgain}
          >
            <RestartAfterLogout restart={this.handleRestart}>
              <ErrorLayout
                error={this.state.error}
                errorFromBoundary
                bodyText=""
                onPress={this.handleRestart}
              />
            </RestartAfterLogout>
          </WithoutStoredAnswers>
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

type AnswersProps = PropsWithChildren<{ crash: unknown; tryAgain: (() => void) | undefined }>;

/**
 * A stored answer may be what could not be drawn, and would be again at every start. So all answers
 * go, and if some were from an earlier run, the app gets another try before the customer hears of it.
 */
function WithoutStoredAnswers({ crash, tryAgain, children }: AnswersProps) {
  const queryClient = useQueryClient();
  const [mayHelp] = useState(
    () => !!tryAgain && queryClient.getQueryCache().getAll().some(isStored),
  );

  const forget = useEffectEvent(() => {
    queryClient.clear();
    forgetStoredAnswers().catch(noop);
    if (mayHelp) tryAgain?.();
  });
  useEffect(() => forget(), []);

  // The page reports what it shows by itself.
  useCrashReport(mayHelp ? crash : undefined);
  return mayHelp ? null : children;
}

const isStored = ({ state }: Query) => state.data !== undefined && isFromEarlierRun(state);

type RestartProps = PropsWithChildren<{ restart(): void }>;

/** Leads whoever signs out here to the login screen, which this page would hide. */
function RestartAfterLogout({ restart, children }: RestartProps) {
  const session = useOAuth2();
  const logout = () => session.logout().then(restart);
  return <OAuth2Context value={{ ...session, logout }}>{children}</OAuth2Context>;
}
