type Query = {
  data?: unknown;
  isError: boolean;
  isFetching?: boolean;
  isFetched?: boolean;
};

/**
 * Returns what a screen shows for a query. Data outlasts a refresh that fails, and a query that
 * waits for a network is loading.
 */
export function getLoadState(query: Query) {
  const isMissing = query.data === undefined;
  // An error of `select` lasts until new data arrives. While that is fetched, the query is loading.
  const isError = isMissing && query.isError && !query.isFetching;
  const isLoading = isMissing && !isError;
  return {
    /** There is no data yet, be it at first or while a failed request is retried. */
    isLoading,
    /** There is no data yet, and no request has ended. */
    isFirstLoad: isLoading && !query.isFetched,
    isError,
  };
}
