import type { ReactNode } from 'react';

/** The type of a `children` prop that can also be a function, which then receives `Given`. */
export type ChildrenOf<Given> = ReactNode | ((given: Given) => ReactNode);

export const renderChildren = <Given>(children: ChildrenOf<Given>, given: Given) =>
  typeof children === 'function' ? children(given) : children;
