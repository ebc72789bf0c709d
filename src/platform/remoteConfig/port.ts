export type RemoteValues = Record<string, unknown>;

export type RemoteDefaults = Record<string, string | number | boolean>;

/** Settings that the operator can change without releasing the app. */
export type RemoteConfig = {
  /** The four `get` methods are synchronous and also work before the first fetch. */
  getBoolean(key: string): boolean;
  getNumber(key: string): number;
  getString(key: string): string;
  getValue(key: string): SourcedValue;

  setSettings(settings: RemoteConfigSettings): Promise<void>;
  /** Sets the values that apply until a key has been fetched. */
  setDefaults(defaults: RemoteDefaults): Promise<void>;
  /** Rejects if the fetch fails. The previous values then stay in force. */
  fetchAndActivate(): Promise<void>;
};

export type SourcedValue = { value: string; source: 'remote' | 'default' | 'static' };

export type RemoteConfigSettings = {
  /** A fetch within this many milliseconds of the previous one reuses its values. */
  minimumFetchInterval: number;
};
