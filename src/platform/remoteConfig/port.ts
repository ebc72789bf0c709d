export type RemoteValues = Record<string, unknown>;

export type RemoteDefaults = Record<string, string | number | boolean>;

/** The app's start waits for the first fetch. */
export const FETCH_TIMEOUT = 10_000;

/** Settings that the operator changes without a new release of the app. */
export type RemoteConfig = {
  /** These four answer at once, also before the first fetch. */
  getBoolean(key: string): boolean;
  getNumber(key: string): number;
  getString(key: string): string;
  getValue(key: string): SourcedValue;

  setSettings(settings: RemoteConfigSettings): Promise<void>;
  /** What a key reads as while nothing has been fetched for it. */
  setDefaults(defaults: RemoteDefaults): Promise<void>;
  /** Rejects when the fetch fails; the values held before then stay in force. */
  fetchAndActivate(): Promise<void>;
};

export type SourcedValue = { value: string; source: 'remote' | 'default' | 'static' };

export type RemoteConfigSettings = {
  /** A fetch within this many milliseconds of the last one uses the values already held. */
  minimumFetchInterval: number;
};
