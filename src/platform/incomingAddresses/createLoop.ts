import type { IncomingAddresses } from './port';

/** Where no system takes an address, it goes straight to those who listen. */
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
