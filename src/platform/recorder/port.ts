/** One call to an outside service. */
export type Note = { what: string; details?: unknown };

/** Stores what a build without the vendors' kits would have sent to the outside services. */
export type Recorder = {
  note(service: string, what: string, details?: unknown): void;
  /**
   * Returns what the service would have received, oldest first. With `what`, returns only that
   * kind.
   */
  read(service: string, what?: string): Note[];
  clear(): void;
};
