// Content contains full URLs as well as bare paths, so these functions work on strings.

/** Adds to the query of a URL, which may already have a query or a fragment. */
export const withQuery = (address: string, query: string) =>
  address.replace(/^[^#]*/, (start) => `${start}${start.includes('?') ? '&' : '?'}${query}`);

/** Appends to the path of a URL. `suffix` must begin with a slash. */
export const withPathSuffix = (address: string, suffix: string) =>
  address.replace(/^[^?#]*/, (path) => path.replace(/\/$/, '') + suffix);
