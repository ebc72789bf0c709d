import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

/** Phones have no keyboard focus to keep. */
export function useFocusTrap(_view: RefObject<HostInstance | null>) {}
