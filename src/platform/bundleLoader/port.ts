/** The part of a test build that can run other scripts than its own. */
export type BundleLoader = {
  /** What the app was started with, without its own name. */
  getLaunchArguments(): Promise<readonly string[]>;
  /**
   * Downloads the bundle and runs it in place of the app's scripts. Where the service gives a digest
   * or a signature, the loader must check it first. Fails when any of that does.
   */
  updateScriptBundle(url: string): Promise<void>;
};
