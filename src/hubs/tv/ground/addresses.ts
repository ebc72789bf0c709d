// Editors write whole addresses and bare paths alike, so these work on the text.

/** Adds to the query of an address, which may have one already, or a fragment. */
export const withQuery = (address: string, query: string) =>
  address.replace(/^[^#]*/, (start) => `${start}${start.includes('?') ? '&' : '?'}${query}`);

/** Continues the path of an address: `suffix` begins with a slash. */
export const withPathSuffix = (address: string, suffix: string) =>
  address.replace(/^[^?#]*/, (path) => path.replace(/\/$/, '') + suffix);
