/** The service that tells the developers of crashes, and of what led up to them. */
export type CrashReports = {
  /** From then on it also hears of errors that no script has caught. */
  start(): void;
  setAttributes(attributes: Record<string, string>): void;
  setUserId(id: string): void;
  log(line: string): void;
};
