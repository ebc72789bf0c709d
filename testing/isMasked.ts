import type { ReactTestInstance } from 'react-test-renderer';

/** True if session recordings hide the element. */
export const isMasked = ({ type, parent }: ReactTestInstance): boolean =>
  String(type) === 'masked' || (parent !== null && isMasked(parent));
