import { createHash } from 'node:crypto';
import type { Sim } from './account';

const SERVER = 'smdp.orvo.example';

/** Four groups of four, and others for each eSIM that is ordered. */
export function getMatchingId({ id, timesReplaced = 0 }: Sim) {
  const digest = createHash('sha256').update(`${id} ${timesReplaced}`).digest('hex');
  return digest
    .slice(0, 16)
    .toUpperCase()
    .replace(/(.{4})(?!$)/g, '$1-');
}

/** One that the app installs has its code at once. One from the site has it at the second asking. */
function askForCode(sim: Sim) {
  sim.timesAskedForCode = (sim.timesAskedForCode ?? 0) + 1;
  const isMade = sim.kind === 'seamlessESim' || sim.timesAskedForCode > 1;
  // The last field says that a confirmation code is needed.
  return isMade ? `LPA:1$${SERVER}$${getMatchingId(sim)}$$1` : null;
}

/** What a device needs to fetch the eSIM. Only an answer that holds the code counts as asking. */
export const describeDownload = (sim: Sim) => ({
  smdpHostAddress: SERVER,
  matchingId: getMatchingId(sim),
  fulfilmentDate: new Date().toLocaleDateString('en-GB'),
  qrCode: () => askForCode(sim),
});
