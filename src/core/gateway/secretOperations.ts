import { getOperationName } from './documents';

/** They send or receive Wi-Fi passwords and activation codes: never stored, printed or reported. */
export const secretOperations: readonly unknown[] = [
  'WirelessConfigurations',
  'EditWiFiSsidPassword',
  'UpdateSecurityLevel',
  'ESim',
];

export const holdsSecrets = (requestBody: string) =>
  secretOperations.includes(getOperationName(requestBody)?.split(' ')[1]);
