type Query = {
  data?: unknown;
  isError: boolean;
  isFetching?: boolean;
  isFetched?: boolean;
};

/**
 * Returns whether a screen has to wait for a query or show its error. Neither is true once there is
 * data, even if a refresh fails. A query that is paused without a network counts as loading.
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
