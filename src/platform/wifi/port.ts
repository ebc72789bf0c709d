/** Connects the phone to another Wi-Fi network. Rejects if this fails. */
export type WifiManager = {
  /** True only on iPhones. */
  canJoin(): boolean;
  /** Joins an open network. */
  connect(ssid: string): Promise<void>;
  connectProtected(ssid: string, password: string, isWep: boolean): Promise<void>;
  wifiDisconnect(ssid: string): Promise<void>;
  wifiCurrentSSID(): Promise<string>;
};
