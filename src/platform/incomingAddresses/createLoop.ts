import type { IncomingAddresses } from './port';

/**
 * Sends each address straight to the listeners, for platforms whose operating system cannot return
 * addresses to the app.
 */
export function createLoop(): Pick<IncomingAddresses, 'subscribe' | 'send'> {
  const listeners = new Set<(address: string) => void>();
  return {
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    async send(address) {
      for (const listener of listeners) listener(address);
    },
  };
}
