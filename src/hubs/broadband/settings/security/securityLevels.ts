import { BroadbandWirelessSecurityLevel as Level } from 'core/gateway/schema';

export type SecurityChoice = {
  text: string;
  value: Level;
  /**
   * The content pod that asks for confirmation. WPA3-T needs none, because it neither locks out
   * devices nor weakens the security.
   */
  alertPod?: string;
};

export const securityChoices: readonly SecurityChoice[] = [
  { text: 'WPA3-T', value: Level.Wpa3T },
  { text: 'WPA3', value: Level.Wpa3, alertPod: '.alertPod.wpa3' },
  { text: 'WPA2', value: Level.Wpa2, alertPod: '.alertPod.wpa2' },
];
