import { createHash } from 'node:crypto';
import type { Sim } from './account';

const SERVER = 'smdp.orvo.example';

/** Returns four groups of four characters, which differ for every eSIM that is ordered. */
export function getMatchingId({ id, timesReplaced = 0 }: Sim) {
  const digest = createHash('sha256').update(`${id} ${timesReplaced}`).digest('hex');
  return digest
    .slice(0, 16)
    .toUpperCase()
    .replace(/(.{4})(?!$)/g, '$1-');
}

/**
 * Returns the code for the QR picture, or null if it is not ready. For an eSIM that the app
 * installs, it is ready at once; for one ordered on the site, at the second request.
 */
function askForCode(sim: Sim) {
  sim.timesAskedForCode = (sim.timesAskedForCode ?? 0) + 1;
  const isMade = sim.kind === 'seamlessESim' || sim.timesAskedForCode > 1;
  // The last field says that a confirmation code is required.
  return isMade ? `LPA:1$${SERVER}$${getMatchingId(sim)}$$1` : null;
}

/**
 * Returns what a device needs to download the eSIM. `qrCode` is a function, so that only queries
 * for that field count as requests.
 */
export const describeDownload = (sim: Sim) => ({
  smdpHostAddress: SERVER,
  matchingId: getMatchingId(sim),
  fulfilmentDate: new Date().toLocaleDateString('en-GB'),
  qrCode: () => askForCode(sim),
});
