import { createContext, use } from 'react';

export const DynamicViewContext = createContext({ isLastPage: false });

/**
 * Returns whether the last page is visible, for components in `innerContent` and `bottomContent`.
 */
export const useDynamicViewContext = () => use(DynamicViewContext);
