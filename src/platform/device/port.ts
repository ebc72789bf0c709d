/** What the app runs on. Nothing here changes while it runs. */
export type Device = {
  os: 'ios' | 'android' | 'web';
  systemVersion: string;
  brand: string;
  model: string;
  /** The maker's own name for the model: many devices share it. */
  id: string;
  /** A browser is none, whatever it runs on. */
  isTablet: boolean;
  /** The whole screen, in layout units. */
  screen: { width: number; height: number };
  appName: string;
  /** The app's own version. */
  version: string;
  /** Empty in a browser. */
  buildNumber: string;
  /** The same with the build number appended, where builds have one. */
  readableVersion: string;
  hasGoogleServices: boolean;
  /** Such phones get their apps from AppGallery. */
  hasHuaweiServices: boolean;
};
