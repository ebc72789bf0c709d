import { createLoop } from './createLoop';
import type { IncomingAddresses } from './port';

let launchAddress: string | null = null;

export const incomingAddresses: IncomingAddresses = {
  ...createLoop(),
  getLaunchAddress: async () => launchAddress,
};

export function launchWith(address: string | null) {
  launchAddress = address;
}
