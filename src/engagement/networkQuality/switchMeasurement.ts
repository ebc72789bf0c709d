import { UmlautStatus } from 'config/remote';
import { takeTurns } from 'helpers/takeTurns';
import { decideMeasurement, type Eligibility } from './decideMeasurement';
import { setSDKEnabled } from './sdk';
import { activeUmlautStorageConfig, readStatus, setUmlautStorageConfig } from './storedStatus';

// One after the other, each by the status of its own moment: nothing may write over an opt-out.
const inTurn = takeTurns();

export const switchByRules = (eligibility: Eligibility) =>
  inTurn(async () => {
    const decision = decideMeasurement({ ...eligibility, status: await readStatus() });
    if (decision === 'asItIs') return;
    await setSDKEnabled(decision !== 'off');
    if (decision === 'onAndAsk') await setUmlautStorageConfig(activeUmlautStorageConfig);
  });

/** Answers whether it has switched. */
export const switchByCustomer = (isEnabled: boolean) =>
  inTurn(async () => {
    if (!(await setSDKEnabled(isEnabled))) return false;
    await setUmlautStorageConfig({
      status: isEnabled ? UmlautStatus.ACTIVE : UmlautStatus.TERMINATED,
    });
    return true;
  });
