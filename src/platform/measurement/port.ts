/** The kit that measures the quality of mobile networks. Any call may fail. */
export type Measurement = {
  /** True only on Android, and only with the kit. */
  isAvailable(): boolean;
  /** Resolves with the id of this device's measurements. */
  getGUID(): Promise<string>;
  isSDKEnabled(): Promise<boolean>;
  setSDKEnabled(isEnabled: boolean): Promise<void>;
};
