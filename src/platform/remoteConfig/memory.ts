import { createReads, findIn } from './createReads';
import type { RemoteConfig, RemoteValues } from './port';

const held: { remote: RemoteValues; default: RemoteValues } = { remote: {}, default: {} };

/** The operator's settings, by remote key. Tests change them here, with immediate effect. */
export const remoteValues = held.remote;

export const remoteConfig: RemoteConfig = {
  ...createReads(findIn(held)),
  setSettings: async () => {},
  setDefaults: async (defaults) => {
    held.default = defaults;
  },
  fetchAndActivate: async () => {},
};
