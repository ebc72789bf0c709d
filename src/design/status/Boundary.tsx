import { type QueryClient, useIsFetching, useQueryClient } from '@tanstack/react-query';
import { type DataLayer, DataLayerContext } from 'core/dataLayer/useDataLayer';
import { getNextDelay } from 'core/gateway/cache/healQueries';
import { useIsVisible } from 'core/gateway/cache/useIsVisible';
import { UsedQueriesContext } from 'core/gateway/cache/useQuery';
import { Component, type ComponentType, type PropsWithChildren, useEffect } from 'react';
import { reportCrash } from './useErrorReport';

export type FallbackProps = {
  crash: unknown;
  /** True until the children have been rendered again with the latest responses. */
  isLoading: boolean;
};

type Props = PropsWithChildren<{
  /** Renders the children again when this changes. */
  data?: unknown;
  /** Takes the place of children that have failed to render. */
  Fallback?: ComponentType<FallbackProps>;
}>;

type State = { crash?: unknown };

/**
 * Keeps everything around the children on the screen if they fail to render. Otherwise, one value
 * that they do not expect would replace the whole app with an error page, at every start.
 *
 * The reason may be a stored response, or a page that editors correct soon. The children are therefore
 * rendered again once the app has received further responses.
 */
export class Boundary extends Component<Props, State> {
  static contextType = DataLayerContext;
  static getDerivedStateFromError = (crash: unknown): State => ({ crash });

  state: State = {};
  queryHashes = new Set<string>();
  reported?: string;
  pause = 500;
  nextRetryAt = 0;

  componentDidCatch(crash: unknown) {
    // A retry may fail in the same way.
    if (String(crash) !== this.reported) reportCrash(this.context as DataLayer, crash);
    this.reported = String(crash);
  }

  componentDidUpdate({ data }: Props) {
    if (data !== this.props.data) this.setState({ crash: undefined });
  }

  retry = (client: QueryClient) => {
    const now = performance.now();
    if (now < this.nextRetryAt) return;
    // Each retry may send requests, and a million phones may have the same crash.
    this.pause = getNextDelay(this.pause);
    this.nextRetryAt = now + this.pause;
    // Otherwise, the children would fail again before they could refetch these responses.
    client.removeQueries({
      type: 'inactive',
      stale: true,
      predicate: ({ queryHash }) => this.queryHashes.has(queryHash),
    });
    this.setState({ crash: undefined });
  };

  render() {
    const { children, Fallback = Nothing } = this.props;
    const { crash } = this.state;
    return crash ? (
      <Crashed {...{ crash, Fallback }} hasRetried={this.nextRetryAt > 0} retry={this.retry} />
    ) : (
      <UsedQueriesContext value={this.queryHashes}>{children}</UsedQueriesContext>
    );
  }
}

const Nothing = () => null;

type CrashedProps = {
  crash: unknown;
  Fallback: ComponentType<FallbackProps>;
  hasRetried: boolean;
  retry(client: QueryClient): void;
};

/** Retries whenever the app has received all responses that it was waiting for. */
function Crashed({ crash, Fallback, hasRetried, retry }: CrashedProps) {
  const client = useQueryClient();
  const isVisible = useIsVisible();
  const isFetching = useIsFetching() > 0;

  useEffect(() => {
    if (!isVisible || isFetching) return;
    // The rest of the screen may be about to send its requests.
    const timer = setTimeout(() => client.isFetching() || retry(client));
    return () => clearTimeout(timer);
  }, [isVisible, isFetching, retry, client]);

  return <Fallback crash={crash} isLoading={!hasRetried} />;
}
