import { useIsFetching, useQueries } from '@tanstack/react-query';
import { useIsVisible } from 'core/gateway/cache/useIsVisible';
import { UsedQueriesContext, type UseQueryOptions } from 'core/gateway/cache/useQuery';
import { LONGEST_RETRY_DELAY } from 'helpers/timeLimits';
import {
  Component,
  type ComponentType,
  type PropsWithChildren,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { useCrashReport } from './useErrorReport';

export type FallbackProps = {
  crash: unknown;
  /** True while responses are on their way with which the children may render. */
  isLoading: boolean;
};

type Props = PropsWithChildren<{
  /** What the children render, apart from responses. */
  data?: unknown;
  /** Takes the place of children that have failed to render. */
  Fallback?: ComponentType<FallbackProps>;
}>;

/**
 * Keeps everything around the children on the screen if they fail to render. Otherwise, one value
 * that they do not expect would replace the whole app with an error page, at every start. Renders
 * them again when their data may have changed.
 */
export function Boundary({ data, Fallback = Nothing, children }: Props) {
  const [queries] = useState(() => new Map<string, UseQueryOptions>());
  const [retries, setRetries] = useState(0);
  const [hasCrashed, setHasCrashed] = useState(false);
  const [crash, setCrash] = useState<unknown>();
  useCrashReport(crash);

  function handleCrash(next: unknown) {
    setHasCrashed(true);
    // A retry may fail in the same way. That is not reported again.
    setCrash((last: unknown) => (String(last) === String(next) ? last : next));
  }

  return (
    <>
      <Attempt key={retries} onSuccess={() => setHasCrashed(false)} onCrash={handleCrash}>
        <UsedQueriesContext value={queries}>{children}</UsedQueriesContext>
      </Attempt>
      {hasCrashed && (
        <Crashed
          {...{ crash, data, Fallback, retries }}
          queries={[...queries.values()]}
          onRetry={() => setRetries(retries + 1)}
        />
      )}
    </>
  );
}

const Nothing = () => null;

type AttemptProps = PropsWithChildren<{ onSuccess(): void; onCrash(crash: unknown): void }>;

/** Renders the children, or nothing if they fail to render. */
class Attempt extends Component<AttemptProps, { hasCrashed: boolean }> {
  static getDerivedStateFromError = () => ({ hasCrashed: true });

  state = { hasCrashed: false };

  componentDidMount() {
    if (!this.state.hasCrashed) this.props.onSuccess();
  }

  componentDidCatch(crash: unknown) {
    this.props.onCrash(crash);
  }

  render() {
    return !this.state.hasCrashed && this.props.children;
  }
}

type CrashedProps = Required<Omit<Props, 'children'>> & {
  crash: unknown;
  queries: UseQueryOptions[];
  retries: number;
  onRetry(): void;
};

/**
 * Keeps the queries of the children up to date, because one of the responses may be the reason. The
 * reason may also be in a context or in the store, so the children are rendered again whenever the
 * app has received responses.
 */
function Crashed({ crash, data, Fallback, queries, retries, onRetry }: CrashedProps) {
  const isVisible = useIsVisible();
  const results = useQueries({ queries, subscribed: isVisible });
  const isAnyFetching = useIsFetching() > 0;
  const isFetching = isAnyFetching || results.some((result) => result.isFetching);
  const [failed, setFailed] = useState({ data, hasFetched: isFetching, at: performance.now() });
  if (isFetching && !failed.hasFetched) setFailed({ ...failed, hasFetched: true });
  const hasNewData = data !== failed.data || (failed.hasFetched && !isFetching);

  const retry = useEffectEvent(() => {
    setFailed({ data, hasFetched: false, at: performance.now() });
    onRetry();
  });
  useEffect(() => {
    // Children that mount in a hidden screen would count as visible, and send requests.
    if (!hasNewData || !isVisible) return;
    // Each retry may send requests, and a million phones may have the same crash.
    const pause = retries && Math.min(500 * 2 ** retries, LONGEST_RETRY_DELAY);
    const timer = setTimeout(() => retry(), failed.at + pause - performance.now());
    return () => clearTimeout(timer);
  }, [hasNewData, isVisible, retries, failed.at]);

  // After a failed retry, the error page stays while the app sends further requests.
  return <Fallback crash={crash} isLoading={isFetching && retries === 0} />;
}
