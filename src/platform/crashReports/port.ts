/** The service that reports crashes to the developers, with the events that led to them. */
export type CrashReports = {
  /** After this, uncaught script errors are reported too. */
  start(): void;
  setAttributes(attributes: Record<string, string>): void;
  setUserId(id: string): void;
  log(line: string): void;
};
