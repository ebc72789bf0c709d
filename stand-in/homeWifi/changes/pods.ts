import type {
  BroadbandHubMutationsAddWirelessExtenderArgs as Registering,
  BroadbandWirelessExtenderMutationsRenameArgs as Renaming,
} from 'core/gateway/schema';
import { type Home, inHomeNetwork } from '../home';
import { offlineFor, pod } from '../homes/builders';
import { describePod } from '../responses';
import { checkName, findIn, refuse } from './checks';

/**
 * Returns the changes to Wi-Fi pods. `serialNumbers` are those of the pods that the customer owns.
 */
export const podChanges = (home: Home, serialNumbers: readonly unknown[]) => ({
  addWirelessExtender({ serialNumber }: Registering) {
    if (!serialNumbers.includes(serialNumber)) refuse('This pod belongs to another account');
    if (home.pods.some((known) => known.serialNumber === serialNumber)) {
      refuse('This pod is already registered');
    }
    const added = pod(serialNumber, serialNumber, {
      link: offlineFor(0),
      ipAddress: inHomeNetwork(home.pods.length + home.devices.length + 2),
    });
    home.pods.push(added);
    return describePod(added, home);
  },

  wirelessExtenders: {
    rename: ({ reference, name }: Renaming) =>
      describePod(Object.assign(findIn(home.pods, reference), { name: checkName(name) }), home),
  },
});
