import { UmlautStatus } from 'config/remote';
import { takeTurns } from 'helpers/takeTurns';
import { decideMeasurement, type Eligibility } from './decideMeasurement';
import { setSDKEnabled } from './sdk';
import { activeUmlautStorageConfig, readStatus, setUmlautStorageConfig } from './storedStatus';

// Runs one change at a time. Each reads the latest status first, so none can overwrite an opt-out.
const inTurn = takeTurns();

export const switchByRules = (eligibility: Eligibility) =>
  inTurn(async () => {
    const decision = decideMeasurement({ ...eligibility, status: await readStatus() });
    if (decision === 'unchanged') return;
    await setSDKEnabled(decision !== 'off');
    if (decision === 'onAndAsk') await setUmlautStorageConfig(activeUmlautStorageConfig);
  });

/**
 * Returns true if measurement was switched and the choice was stored. Without a stored choice, a
 * restart would undo the switch.
 */
export const switchByCustomer = (isEnabled: boolean) =>
  inTurn(async () => {
    if (!isEnabled) {
      // Stores the opt-out first. Otherwise, the next start could switch measurement on again.
      const isStored = await setUmlautStorageConfig({ status: UmlautStatus.TERMINATED });
      return isStored && setSDKEnabled(false);
    }
    if (!(await setSDKEnabled(true))) return false;
    const isStored = await setUmlautStorageConfig(activeUmlautStorageConfig);
    if (!isStored) await setSDKEnabled(false);
    return isStored;
  });
