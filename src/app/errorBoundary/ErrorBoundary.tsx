import { ErrorLayout } from 'design/status/ErrorLayout';
import { restart } from 'platform/restart';
import { Component, type PropsWithChildren } from 'react';
import { SessionProvider } from '../signIn/SessionProvider';
import { TMSNotifier } from './TMSNotifier';

type State = { hasError: boolean; error?: unknown };

/** Shows a way out when the app cannot be drawn. */
export class ErrorBoundary extends Component<PropsWithChildren, State> {
  static getDerivedStateFromError = (error: unknown): State => ({ hasError: true, error });

  state: State = { hasError: false };

  handleRestart = () => {
    this.setState({ hasError: false });
    restart();
  };

  render() {
    if (this.state.hasError) {
      // The page offers to sign out, and what it replaces held the session.
      return (
        <SessionProvider>
          <ErrorLayout
            error={this.state.error}
            errorFromBoundary
            bodyText=""
            onPress={this.handleRestart}
          />
        </SessionProvider>
      );
    }
    return (
      <>
        <TMSNotifier />
        {this.props.children}
      </>
    );
  }
}
