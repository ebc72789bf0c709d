/**
 * The device that the app runs on, as customers and services are told. These values never change
 * while the app runs.
 */
export type Device = {
  /**
   * In a browser that simulates a phone, the operating system of that phone. How something is drawn
   * or behaves depends on React Native's `Platform.OS` instead.
   */
  os: 'ios' | 'android' | 'web';
  systemVersion: string;
  brand: string;
  model: string;
  /** The manufacturer's name for the model, so many devices share it. */
  id: string;
  /** Always false in a browser. */
  isTablet: boolean;
  /** The size of the whole screen, in layout units. */
  screen: { width: number; height: number };
  appName: string;
  /** The version of the app. */
  version: string;
  /** Empty in a browser. */
  buildNumber: string;
  /** The version with the build number, if there is one. */
  readableVersion: string;
  hasGoogleServices: boolean;
  /** Phones with these services install apps from AppGallery. */
  hasHuaweiServices: boolean;
};
