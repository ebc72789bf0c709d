import { useTimeDependentCorvane } from 'core/homeWifi/useCorvane';
import { ACTIVATION_LONG_WAIT_THRESHOLD, ACTIVATION_WAIT_TIMEOUT } from 'core/products/timings';
import type { Fact } from '../shared/FactList';
import { convertBooleanToString, yesNo } from '../shared/yesNo';

/** Returns the state of the hub's activation. */
export function useCorvaneDebugInfo(): Fact[] {
  const corvane = useTimeDependentCorvane();
  return [
    ['CORVANE'],
    ['Has Wifi Pack', convertBooleanToString()(corvane.hasWifiPack)],
    ['Activation Timeout', `${ACTIVATION_WAIT_TIMEOUT} minutes`],
    ['Long Wait Threshold', `${ACTIVATION_LONG_WAIT_THRESHOLD} minutes`],
    ['Hub Activated', yesNo(corvane.isHubReady)],
    ['Hub In Portfolio', yesNo(corvane.hubInPortfolio)],
    ['Hub Firmware Supported', yesNo(corvane.isHubFirmwareSupported)],
    ['Hub Activating', yesNo(corvane.isHubActivating)],
    ['Corvane Account Activated', yesNo(corvane.isCorvaneAccountActivated)],
    ['Long Wait', yesNo(corvane.isLongWait)],
    ['Should polling be active?', yesNo(corvane.shouldPoll)],
    ['Has Prioritised Devices Before', yesNo(corvane.hasUserPrioritisedDevicesBefore)],
    ['Activation time out exceeded', yesNo(!corvane.isWithinActivationWindow)],
    ['Elapsed Activation Time', String(corvane.elapsedActivationTime)],
  ];
}
