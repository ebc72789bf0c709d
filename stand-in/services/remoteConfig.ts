import { readFile } from 'node:fs/promises';
import { json } from '../http';

const file = 'stand-in/remote-config.json';

/**
 * The operator's remote settings. Edit the file while the app runs, or override single values
 * through the control address.
 */
export function createRemoteConfig() {
  let overlay: Record<string, unknown> = {};
  return {
    set: (values: Record<string, unknown>) => {
      overlay = { ...overlay, ...values };
    },
    clear: () => {
      overlay = {};
    },
    respond: async () => json({ ...JSON.parse(await readFile(file, 'utf8')), ...overlay }),
  };
}
