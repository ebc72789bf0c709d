/** The part of a test build that can run another script bundle. */
export type BundleLoader = {
  /** Returns the arguments that the app was started with, without the name of the program. */
  getLaunchArguments(): Promise<readonly string[]>;
  /**
   * Downloads the bundle and runs it instead of the app's scripts. If the service supplies a digest
   * or a signature, the loader must verify it first. Rejects if any of these steps fails.
   */
  updateScriptBundle(url: string): Promise<void>;
};
