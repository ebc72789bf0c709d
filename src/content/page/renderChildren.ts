import type { ReactNode } from 'react';

/** Content, or a function that is handed what its surroundings know. */
export type ChildrenOf<Given> = ReactNode | ((given: Given) => ReactNode);

export const renderChildren = <Given>(children: ChildrenOf<Given>, given: Given) =>
  typeof children === 'function' ? children(given) : children;
