import { useCallback, useState } from 'react';
import type { Device } from '../model';

const none: readonly string[] = [];

/**
 * Holds the devices that the customer has just removed. The next response clears this list, because
 * the response shows which devices the hub still has.
 */
export function useForgottenDevices(updatedAt: number) {
  const [forgottenDevices, setForgottenDevices] = useState(none);
  const [lastUpdatedAt, setLastUpdatedAt] = useState(updatedAt);
  if (updatedAt !== lastUpdatedAt) {
    setLastUpdatedAt(updatedAt);
    setForgottenDevices(none);
  }

  const forgetDevice = useCallback(
    (reference: string) => setForgottenDevices((references) => [...references, reference]),
    [],
  );
  return { forgottenDevices, forgetDevice };
}

export const withoutForgotten = (devices: readonly Device[], forgotten: readonly string[]) =>
  devices.filter(({ reference }) => !forgotten.includes(reference));
