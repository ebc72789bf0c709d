import { ErrorLayout } from 'design/status/ErrorLayout';
import { restart } from 'platform/restart';
import { Component, type PropsWithChildren } from 'react';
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
      return (
        <ErrorLayout
          error={this.state.error}
          errorFromBoundary
          bodyText=""
          onPress={this.handleRestart}
        />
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
