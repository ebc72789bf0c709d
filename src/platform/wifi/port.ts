/** Moves the phone itself from one Wi-Fi network to another. What does not succeed rejects. */
export type WifiManager = {
  /** Only iPhones let an app do any of the following. */
  canJoin(): boolean;
  /** Joins an open network. */
  connect(ssid: string): Promise<void>;
  connectProtected(ssid: string, password: string, isWep: boolean): Promise<void>;
  wifiDisconnect(ssid: string): Promise<void>;
  wifiCurrentSSID(): Promise<string>;
};
