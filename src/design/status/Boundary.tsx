import { type Query, useQueryClient } from '@tanstack/react-query';
import { type DataLayer, DataLayerContext } from 'core/dataLayer/useDataLayer';
import { getNextDelay } from 'core/gateway/cache/healQueries';
import { useIsVisible } from 'core/gateway/cache/useIsVisible';
import { UsedQueriesContext } from 'core/gateway/cache/useQuery';
import { pause } from 'helpers/pause';
import { FIRST_RETRY_DELAY } from 'helpers/timeLimits';
import { useIsActive } from 'platform/appState/useIsActive';
import { useIsConnected } from 'platform/network/useIsConnected';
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
 * The reason may be a stored response, or a page that editors correct soon. The children's responses
 * are therefore refetched after growing pauses, and the children are rendered again with new data.
 */
export class Boundary extends Component<Props, State> {
  static contextType = DataLayerContext;
  static getDerivedStateFromError = (crash: unknown): State => ({ crash });

  state: State = {};
  queryHashes = new Set<string>();
  reported?: string;
  /** Doubled at each retry. */
  pause = FIRST_RETRY_DELAY / 2;
  nextRetryAt = 0;

  componentDidCatch(crash: unknown) {
    // A retry may fail in the same way.
    if (String(crash) !== this.reported) reportCrash(this.context as DataLayer, crash);
    this.reported = String(crash);
  }

  componentDidUpdate({ data }: Props) {
    if (data !== this.props.data) this.setState({ crash: undefined });
  }

  retry = () => {
    // Each retry may send requests, and a million phones may have the same crash.
    this.pause = getNextDelay(this.pause);
    this.nextRetryAt = performance.now() + this.pause;
    this.setState({ crash: undefined });
  };

  render() {
    const { children, Fallback = Nothing } = this.props;
    const { crash } = this.state;
    const { queryHashes, nextRetryAt, retry } = this;
    return crash ? (
      <Crashed {...{ crash, Fallback, queryHashes, nextRetryAt, retry }} />
    ) : (
      <UsedQueriesContext value={queryHashes}>{children}</UsedQueriesContext>
    );
  }
}

const Nothing = () => null;

type CrashedProps = Pick<Boundary, 'queryHashes' | 'nextRetryAt' | 'retry'> & {
  crash: unknown;
  Fallback: ComponentType<FallbackProps>;
};

/** Retries while the customer is looking at the screen. */
function Crashed({ crash, Fallback, queryHashes, nextRetryAt, retry }: CrashedProps) {
  const client = useQueryClient();
  const { isConnected } = useIsConnected();
  const isWatched = [useIsVisible(false), useIsActive(), isConnected].every(Boolean);

  useEffect(() => {
    if (!isWatched) return;
    let isWanted = true;
    const timer = setTimeout(async () => {
      // The children would fail again before they could refetch their responses. Also wait for the
      // rest of the screen, which may still be loading.
      const predicate = (query: Query) =>
        query.state.fetchStatus === 'fetching' ||
        (queryHashes.has(query.queryHash) && query.isStaleByTime(FIRST_RETRY_DELAY));
      await client.refetchQueries({ predicate }, { cancelRefetch: false });
      // The components around the children must render the new data first.
      await pause(0);
      if (isWanted) retry();
    }, nextRetryAt - performance.now());
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [isWatched, queryHashes, nextRetryAt, retry, client]);

  return <Fallback crash={crash} isLoading={nextRetryAt === 0} />;
}
