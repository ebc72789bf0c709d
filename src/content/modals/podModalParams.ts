/** What a link says about the pod that it opens. Links carry nothing but texts. */
export type PodModalParams = {
  pageVariant?: string;
  /** In full, or relative to the page: ".intro". */
  pod?: string;
  /** Replaces the page's. */
  title?: string;
  /** Closes the modal's whole stack before one of its links is followed. */
  closeParent?: string;
  isFirstScreen?: string;
};

const booleans = new Map([
  ['true', true],
  ['yes', true],
  ['false', false],
  ['no', false],
]);

// A button of the content may put one of its screen's own values in place of the text.
export const getBooleanValueOrUndefined = (text: unknown) =>
  booleans.get(String(text).toLowerCase());
