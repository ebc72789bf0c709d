import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

/** A no-op on phones, which have no keyboard focus. */
export function useKeepFocus(_view: RefObject<HostInstance | null>) {}
