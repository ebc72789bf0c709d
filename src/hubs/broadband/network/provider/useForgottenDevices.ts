import { useCallback, useState } from 'react';
import type { Device } from '../model';

const none: readonly string[] = [];

/** Remembers what has been forgotten, until the next answer tells what the hub still knows. */
export function useForgottenDevices(answeredAt: number) {
  const [forgottenDevices, setForgottenDevices] = useState(none);
  const [lastAnsweredAt, setLastAnsweredAt] = useState(answeredAt);
  if (answeredAt !== lastAnsweredAt) {
    setLastAnsweredAt(answeredAt);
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
