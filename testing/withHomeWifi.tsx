import { CorvaneActivation } from 'hubs/broadband/activation/CorvaneActivation';
import { remoteValues } from 'platform/remoteConfig/memory';
import type { ReactElement } from 'react';

/** Switches the home Wi-Fi platform on, and shows the element once the customer's hub is known. */
export function withHomeWifi(element: ReactElement | null) {
  remoteValues.feature_flag_corvane = true;
  remoteValues.feature_flag_enable_roi_ztr40 = true;
  return <CorvaneActivation>{element}</CorvaneActivation>;
}
