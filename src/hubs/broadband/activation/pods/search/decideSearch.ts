import { MAX_POD_REFETCH_ATTEMPTS } from 'core/products';
import type { ScreenName } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import type { Extenders } from '../../../network/model';

export type Facts = {
  pods: Extenders;
  responseCount: number;
  /** The reference or serial number of the Wi-Fi pod that the customer chose, if any. */
  wanted?: string;
  hasRetried: boolean;
};

export type Outcome = { screen: ScreenName; params?: object };

export const notConnected: Outcome = { screen: ScreenNames.CORV_POD_NOT_CONNECTED_MODAL };

const connected = (referenceIds: string[]): Outcome => ({
  screen: ScreenNames.CORV_POD_CONNECTED_MODAL,
  params: { referenceIds },
});

const deadEnd = (pod: '.connect' | '.manual' | '.contact'): Outcome => ({
  screen: ScreenNames.CORV_NO_REGISTERED_PODS_MODAL,
  params: { pod },
});

/** Returns the screen that ends the search, or undefined to continue searching. */
export function decideSearch({
  pods,
  responseCount,
  wanted,
  hasRetried,
}: Facts): Outcome | undefined {
  const isLastResponse = responseCount >= MAX_POD_REFETCH_ATTEMPTS;

  if (!wanted) {
    if (pods.size === 0) return deadEnd('.connect');
    if (pods.hasOfflineExtenders && !isLastResponse) return undefined;
    return pods.hasOnlineExtenders ? connected(pods.onlineExtenderIds) : notConnected;
  }

  const pod = pods.findByReferenceOrSerial(wanted);
  if (!pod) return notConnected;
  if (!pod.isOnline)
    return isLastResponse ? deadEnd(hasRetried ? '.contact' : '.manual') : undefined;
  if (pod.doesNameMatchSerialNumber) return connected([pod.reference]);
  return { screen: ScreenNames.CORV_POD_SUCCESS_MODAL, params: { podName: pod.displayName } };
}
