import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { IssueEntries } from '../issues/IssueEntries';
import type { DeviceFacts } from './deviceFacts';

export const PriorityButtonCtaKeys = {
  MANAGE_PRIORITISATION: '.managePrioritisation',
  PRIORITISE_DEVICE: '.prioritiseDevice',
} as const;

/**
 * True if the device can be prioritised. This includes paused devices and devices connected to a
 * Wi-Fi pod, because the flow handles both cases.
 */
const isPrioritisable = (device: DeviceFacts) =>
  device.isPrioritisableType &&
  !device.isPrioritised &&
  !device.isOffline &&
  !device.isWiredConnection &&
  !device.isOtherDevicePrioritised &&
  !device.isDowntimeActive;

const buttons = [
  {
    condition: (device: DeviceFacts) => device.isPrioritised,
    key: PriorityButtonCtaKeys.MANAGE_PRIORITISATION,
    analyticsElement: elements.managePrioritisation,
  },
  {
    condition: isPrioritisable,
    key: PriorityButtonCtaKeys.PRIORITISE_DEVICE,
    analyticsElement: elements.prioritiseDevice,
  },
];

export const decideButton = (device: DeviceFacts) =>
  buttons.find(({ condition }) => condition(device)) ?? null;

/** Returns the screen on which the prioritisation flow opens. The first match wins. */
export function decideNextScreen(device: DeviceFacts, isSignalWeak: boolean) {
  const { reference: deviceMacAddress, isConnectedToExtender, isDowntimeActive } = device;
  const issue = (issueType: string) => ({
    screen: ScreenNames.CORV_DEVICE_PRIORITISATION_ISSUES,
    params: { issueType, deviceMacAddress },
  });

  if (device.isPrioritised) {
    return { screen: ScreenNames.CORV_MANAGE_DEVICE_PRIORITISATION, params: {} };
  }
  if (!device.hasUserPrioritisedDevicesBefore) {
    return {
      screen: ScreenNames.CORV_INTRODUCING_DEVICE_PRIORITISATION,
      params: { deviceMacAddress, isConnectedToExtender, isDowntimeActive },
    };
  }
  if (isSignalWeak) return issue(IssueEntries.WEAK_SIGNAL);
  if (isConnectedToExtender) return issue(IssueEntries.CONNECTED_TO_POD);
  if (!isPrioritisable(device)) return undefined;
  return { screen: ScreenNames.CORV_SELECT_PRIORITY_DURATION, params: { deviceMacAddress } };
}
