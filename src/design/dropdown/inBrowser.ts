/** Empty on phones, which need neither keyboard handling nor ARIA roles. */
export const inBrowser = { field: {}, namedField: {}, list: {}, item: {} };
