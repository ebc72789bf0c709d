/** The kit that measures the quality of mobile networks. Each call may fail. */
export type Measurement = {
  /** Only on Android, and only with the kit. */
  isAvailable(): boolean;
  /** The id under which this device's measurements are filed. */
  getGUID(): Promise<string>;
  isSDKEnabled(): Promise<boolean>;
  setSDKEnabled(isEnabled: boolean): Promise<void>;
};
