import { CorvaneActivation } from 'hubs/broadband/activation/CorvaneActivation';
import { remoteValues } from 'platform/remoteConfig/memory';
import type { ReactElement } from 'react';

/** Enables the home Wi-Fi platform, and renders the element when the customer's hub has loaded. */
export function withHomeWifi(element: ReactElement | null) {
  remoteValues.feature_flag_corvane = true;
  remoteValues.feature_flag_enable_roi_ztr40 = true;
  return <CorvaneActivation>{element}</CorvaneActivation>;
}
