import type { ScrollViewProps } from 'react-native';

/**
 * Returns props for a scroll view whose visible content stays in place when something appears above
 * it. Ignores the first child, which may be a greeting, so that this also works at the top.
 */
export const useKeepPlace = (): Partial<ScrollViewProps> => ({
  maintainVisibleContentPosition: { minIndexForVisible: 1 },
});
