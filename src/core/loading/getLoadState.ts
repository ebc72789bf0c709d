type Query = {
  data?: unknown;
  isError: boolean;
  error?: unknown;
  isFetching?: boolean;
  isFetched?: boolean;
};

/**
 * Returns whether a screen should show a spinner or an error. Both are false once there is data,
 * even if a refresh fails. A query that is paused because the device is offline counts as loading.
 */
export function getLoadState(query: Query) {
  const isMissing = query.data === undefined;
  // If `select` throws, the query keeps that error until new data arrives. It counts as loading
  // while the data is being refetched.
  const isError = isMissing && query.isError && !query.isFetching;
  const isLoading = isMissing && !isError;
  return {
    /** There is no data yet: the first request, or a retry after an error, is in flight. */
    isLoading,
    /** There is no data yet, and no request has ended so far. */
    isFirstLoad: isLoading && !query.isFetched,
    isError,
    /** The reason, if `isError` is true. */
    error: isError ? query.error : undefined,
  };
}
