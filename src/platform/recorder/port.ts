/** One thing that an outside service was told. */
export type Note = { what: string; details?: unknown };

/** Stands in for the dashboards of the outside services in a build without their own kits. */
export type Recorder = {
  note(service: string, what: string, details?: unknown): void;
  /** What the service was told, oldest first; with `what`, only that kind. */
  read(service: string, what?: string): Note[];
  clear(): void;
};
