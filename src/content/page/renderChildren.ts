import type { ReactNode } from 'react';

/** Children, or a function that receives `Given` and returns children. */
export type ChildrenOf<Given> = ReactNode | ((given: Given) => ReactNode);

export const renderChildren = <Given>(children: ChildrenOf<Given>, given: Given) =>
  typeof children === 'function' ? children(given) : children;
