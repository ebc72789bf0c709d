/** The parameters of a link that opens a pod as a modal. In links, all values are strings. */
export type PodModalParams = {
  pageVariant?: string;
  /** The full key, or a key relative to the page: ".intro". */
  pod?: string;
  /** Replaces the page's title. */
  title?: string;
  /** If true, following a link first closes the whole modal stack. */
  closeParent?: string;
  isFirstScreen?: string;
};

const booleans = new Map([
  ['true', true],
  ['yes', true],
  ['false', false],
  ['no', false],
]);

// Accepts any type, because some screens pass a boolean instead of a string.
export const getBooleanValueOrUndefined = (text: unknown) =>
  booleans.get(String(text).toLowerCase());
