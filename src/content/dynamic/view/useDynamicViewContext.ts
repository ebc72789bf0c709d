import { createContext, use } from 'react';

export const DynamicViewContext = createContext({ isLastPage: false });

/** Lets the inner and the bottom content of a dynamic view act on its last page. */
export const useDynamicViewContext = () => use(DynamicViewContext);
