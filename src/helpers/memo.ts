// biome-ignore lint/style/noRestrictedImports: this is the replacement
import { type FunctionComponent, memo as memoInReact } from 'react';
import { shallowEqual } from 'react-redux';

/**
 * Replaces React's own function. React 19.2 updates the effect events of a memoised component only if
 * it is passed a function that compares the props. Remove this file once React has fixed that.
 */
export const memo = <Props extends object>(
  component: FunctionComponent<Props>,
  isSame: (before: Readonly<Props>, now: Readonly<Props>) => boolean = shallowEqual,
) => memoInReact(component, isSame);
