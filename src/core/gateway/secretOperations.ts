import { getOperationName } from './documents';

/**
 * Operations with Wi-Fi passwords or activation codes. They are never stored, logged or reported.
 */
export const secretOperations: readonly unknown[] = [
  'WirelessConfigurations',
  'EditWiFiSsidPassword',
  'UpdateSecurityLevel',
  'ESim',
];

export const containsSecrets = (requestBody: string) =>
  secretOperations.includes(getOperationName(requestBody)?.split(' ')[1]);
