type Query = { data?: unknown; isError: boolean };

/**
 * How a query stands for a frame. An answer outlasts a refresh that fails, and one that waits for
 * a network is still loading.
 */
export const getLoadState = ({ data, isError }: Query) => ({
  isLoading: data === undefined && !isError,
  isError: data === undefined && isError,
});
