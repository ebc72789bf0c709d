/** The service that tells the developers of crashes, and of what led up to them. */
export type CrashReports = {
  setAttributes(attributes: Record<string, string>): void;
  setUserId(id: string): void;
  log(line: string): void;
};
