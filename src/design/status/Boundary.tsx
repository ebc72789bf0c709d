import { useQueries } from '@tanstack/react-query';
import { type DataLayer, DataLayerContext } from 'core/dataLayer/useDataLayer';
import { useIsVisible } from 'core/gateway/cache/useIsVisible';
import { UsedQueriesContext, type UsedQuery } from 'core/gateway/cache/useQuery';
import { Component, type ComponentType, type PropsWithChildren, useEffect, useState } from 'react';
import { reportCrash } from './useErrorReport';

export type FallbackProps = {
  crash: unknown;
  /** True while responses are on their way with which the children may render. */
  isFetching: boolean;
};

type Props = PropsWithChildren<{
  /** What the children render, apart from the responses to their own queries. */
  data?: unknown;
  /** Takes the place of children that have failed to render. */
  Fallback?: ComponentType<FallbackProps>;
}>;

type State = { crash?: unknown };

/**
 * Keeps everything around the children on the screen if they fail to render. Otherwise, one value
 * that they do not expect would replace the whole app with an error page, at every start. Renders
 * them again as soon as their data has changed.
 */
export class Boundary extends Component<Props, State> {
  static contextType = DataLayerContext;
  static getDerivedStateFromError = (crash: unknown): State => ({ crash });

  state: State = {};
  queries = new Map<string, UsedQuery>();
  reported?: string;

  componentDidCatch(crash: unknown) {
    // The next attempt may fail in the same way.
    if (String(crash) !== this.reported) reportCrash(this.context as DataLayer, crash);
    this.reported = String(crash);
  }

  componentDidUpdate({ data }: Props) {
    if (data !== this.props.data) this.renderAgain();
  }

  renderAgain = () => this.setState({ crash: undefined });

  render() {
    const { children, Fallback = Nothing } = this.props;
    const { crash } = this.state;
    return crash ? (
      <Crashed
        {...{ crash, Fallback }}
        queries={[...this.queries.values()]}
        onNewData={this.renderAgain}
      />
    ) : (
      <UsedQueriesContext value={this.queries}>{children}</UsedQueriesContext>
    );
  }
}

const Nothing = () => null;

type CrashedProps = {
  crash: unknown;
  Fallback: ComponentType<FallbackProps>;
  queries: UsedQuery[];
  onNewData(): void;
};

/** Keeps the queries of the children up to date, because one of the responses may be the reason. */
function Crashed({ crash, Fallback, queries, onNewData }: CrashedProps) {
  const { data, isFetching } = useQueries({
    queries,
    subscribed: useIsVisible(),
    combine: (results) => ({
      data: results.map((result) => result.data),
      isFetching: results.some((result) => result.isFetching),
    }),
  });
  const [failedData] = useState(data);
  useEffect(() => {
    if (data !== failedData) onNewData();
  }, [data, failedData, onNewData]);

  return <Fallback crash={crash} isFetching={isFetching} />;
}
