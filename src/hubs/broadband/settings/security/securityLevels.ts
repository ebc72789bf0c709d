import { BroadbandWirelessSecurityLevel as Level } from 'core/gateway/schema';

export type SecurityChoice = {
  text: string;
  value: Level;
  /** The pod that asks first. WPA3-T shuts no device out and weakens nothing, so it has none. */
  alertPod?: string;
};

export const securityChoices: readonly SecurityChoice[] = [
  { text: 'WPA3-T', value: Level.Wpa3T },
  { text: 'WPA3', value: Level.Wpa3, alertPod: '.alertPod.wpa3' },
  { text: 'WPA2', value: Level.Wpa2, alertPod: '.alertPod.wpa2' },
];
