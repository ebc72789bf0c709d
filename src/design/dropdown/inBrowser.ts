/** Phones need no keys, and no roles but their own. */
export const inBrowser = { field: {}, namedField: {}, list: {}, item: {} };
