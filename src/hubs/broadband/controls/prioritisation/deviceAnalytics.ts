import { elements, UNTITLED_ANALYTICS_ELEMENT } from 'helpers/analyticsKeys';
import { toAnalyticsElement } from 'helpers/toAnalyticsElement';

/**
 * What analytics may record about a device. The device's name is left out, because it is personal
 * data.
 */
export type DeviceInfo = { type?: string; brand?: string; model?: string };

const formatForAnalytics = (text: string) => text.toLowerCase().replace(/[\s-]/g, '_');

/** For example "laptop-big_co-x_1". */
export const getDeviceAnalytics = ({ type, brand, model }: DeviceInfo) =>
  toAnalyticsElement(
    [type, brand, model]
      .map((part) => formatForAnalytics(part || UNTITLED_ANALYTICS_ELEMENT))
      .join('-'),
  );

const actions = {
  starting: { awake: elements.prioritiseDevice, paused: elements.wakeUpAndPrioritise },
  extending: { awake: elements.extendTime, paused: elements.wakeUpAndExtend },
};

/** Returns the analytics name of the button that confirms a duration. */
export function getAnalyticsElement({
  isPausedDevice,
  isExtendingPrioritisation,
  ...device
}: DeviceInfo & { isPausedDevice: boolean; isExtendingPrioritisation: boolean }) {
  const { awake, paused } = isExtendingPrioritisation ? actions.extending : actions.starting;
  return `${getDeviceAnalytics(device)}-${isPausedDevice ? paused : awake}`;
}
