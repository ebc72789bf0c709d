import type { PropsWithChildren } from 'react';
import { useReduceMotion } from './useReduceMotion';

export function AppStatusCheck({ children }: PropsWithChildren) {
  useReduceMotion();
  return children;
}
