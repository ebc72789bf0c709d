export type Download = { url: string; name: string; headers?: Record<string, string> };

/** Files that the customer has downloaded and can share. */
export type Downloads = {
  /**
   * Saves the response in a temporary folder, whatever its status. Rejects if there is no response.
   */
  save(download: Download): Promise<{ status: number; file: string }>;
  /** Deletes all saved files. */
  clear(): Promise<void>;
};
