import { findByKey } from 'content/page/findContent';
import type { ContentPod } from 'core/content';
import { elements } from 'helpers/analyticsKeys';
import {
  SMART_HOME_MANAGEMENT_STECH_SUB1_POD_KEY,
  SMART_HOME_MANAGEMENT_STECH_SUB2_POD_KEY,
} from '../shared/contentKeys';
import { getPress, type UrlHandler } from '../shared/readContent';
import type { SmartHomeProduct } from '../shared/smartHomeSelector';

/** The plan for a single device, and the plan for several. */
const SmartHomeProductsReference = {
  STECH_SUB_1: 'STECH_SUB_1',
  STECH_SUB_2: 'STECH_SUB_2',
} as const;

const analyticsElements: Record<string, Record<string, string>> = {
  [SmartHomeProductsReference.STECH_SUB_1]: {
    PREACTIVE: elements.singleDevicePlanPreactive,
    ACTIVE: elements.singleDeviceActivePlan,
    PENDING_CANCEL: elements.singleDevicePlanPendingCancellation,
  },
  [SmartHomeProductsReference.STECH_SUB_2]: {
    PREACTIVE: elements.multipleDevicePlanPreactive,
    ACTIVE: elements.multipleDeviceActivePlan,
    PENDING_CANCEL: elements.multipleDevicePlanPendingCancellation,
  },
};

const getBillTileAnalyticsElement = (sectionKey: string, reference: string | null) =>
  analyticsElements[reference ?? '']?.[sectionKey];

export const getBillPodKey = (plan?: SmartHomeProduct) =>
  plan?.reference === SmartHomeProductsReference.STECH_SUB_2
    ? SMART_HOME_MANAGEMENT_STECH_SUB2_POD_KEY
    : SMART_HOME_MANAGEMENT_STECH_SUB1_POD_KEY;

/** Returns the tile's content from the plan's pod, which has a section for each status. */
export function transformBillTileSubscription(
  pod: ContentPod | undefined,
  { status, reference }: SmartHomeProduct,
  urlHandler: UrlHandler,
) {
  const section = status ? findByKey(pod?.section, status) : undefined;
  return (
    section && {
      heading: section.heading ?? '',
      subtitle: section.sub_heading ?? '',
      disclaimer: section.disclaimer ?? '',
      analyticsElement: getBillTileAnalyticsElement(section.key, reference),
      onPress: getPress(section, urlHandler),
    }
  );
}
