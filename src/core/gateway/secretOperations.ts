/** They send or receive Wi-Fi passwords and activation codes: never stored, never printed. */
export const secretOperations: readonly unknown[] = [
  'WirelessConfigurations',
  'EditWiFiSsidPassword',
  'UpdateSecurityLevel',
  'ESim',
];
