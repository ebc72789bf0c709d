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
 * Returns the content of the QR code, or null if it is not ready yet. The QR code of an eSIM that
 * the app installs is ready at once. For an eSIM that was ordered on the site, it is ready at the
 * second request.
 */
function askForCode(sim: Sim) {
  sim.timesAskedForCode = (sim.timesAskedForCode ?? 0) + 1;
  const isMade = sim.kind === 'seamlessESim' || sim.timesAskedForCode > 1;
  // The final "1" means that a confirmation code is required.
  return isMade ? `LPA:1$${SERVER}$${getMatchingId(sim)}$$1` : null;
}

/**
 * Returns what a device needs to download the eSIM. `qrCode` is a function, so that GraphQL calls
 * it only for queries that ask for the QR code. Only those queries count towards
 * `timesAskedForCode`.
 */
export const describeDownload = (sim: Sim) => ({
  smdpHostAddress: SERVER,
  matchingId: getMatchingId(sim),
  fulfilmentDate: new Date().toLocaleDateString('en-GB'),
  qrCode: () => askForCode(sim),
});
