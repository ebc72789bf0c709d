import { createReads } from './createReads';
import type { RemoteConfig, RemoteValues } from './port';

const held: { remote: RemoteValues; default: RemoteValues } = { remote: {}, default: {} };

/** What the operator has set, by remote key. Tests write here, and reads follow at once. */
export const remoteValues = held.remote;

export const remoteConfig: RemoteConfig = {
  ...createReads(held),
  setSettings: async () => {},
  setDefaults: async (defaults) => {
    held.default = defaults;
  },
  fetchAndActivate: async () => {},
};
