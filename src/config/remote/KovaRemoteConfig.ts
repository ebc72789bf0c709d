import { isTrue } from 'helpers/values';
import { remoteConfig } from 'platform/remoteConfig';
import { remoteSettings } from './remoteSettings';

type Settings = typeof remoteSettings;
type Name = keyof Settings;
type Types = { Boolean: boolean; Number: number; String: string };
type Values = { readonly [N in Name]: Types[Settings[N]['type']] };

const settings = Object.entries(remoteSettings);

const isValid = {
  Boolean: (text: string) => /^(1|true|t|yes|y|on|0|false|f|no|n|off)$/i.test(text),
  Number: (text: string) => text !== '' && Number(text) >= 0,
  String: (text: string) => text !== '',
};

/** Returns the default if the operator's value has the wrong type, or is empty. */
function read({ key, type, default: byDefault }: Settings[Name]) {
  if (isValid[type](remoteConfig.getString(key))) return remoteConfig[`get${type}`](key);
  return type === 'Boolean' ? isTrue(byDefault) : byDefault;
}

/** All settings by name. Each property reads the current value. */
export const KovaRemoteConfig = Object.defineProperties(
  {},
  Object.fromEntries(
    settings.map(([name, setting]) => [name, { enumerable: true, get: () => read(setting) }]),
  ),
) as Values;

/** These two settings have a different name in the operator's key table. */
const renamed = {
  QELM_LOGGING_ENABLED: 'QELM_LOGGING_NEW_ENABLED',
  CORVANE_MAX_PRIORITISABLE_DEVICES: 'CORVANE_MAX_PRIORITISED_DEVICES',
} as const;

type Renamed = typeof renamed;
type Keys = {
  readonly [N in Name as N extends keyof Renamed ? Renamed[N] : N]: Settings[N]['key'];
};

/** Maps the name of each setting to the operator's key. */
export const FirebaseConfigValue = Object.fromEntries(
  settings.map(([name, { key }]) => [name in renamed ? renamed[name as keyof Renamed] : name, key]),
) as Keys;

type Defaults = { readonly [N in Name as Settings[N]['key']]: Settings[N]['default'] };

/** Maps each remote key to its default. */
export const firebaseDefaults = Object.fromEntries(
  settings.map(([, setting]) => [setting.key, setting.default]),
) as Defaults;

// Some settings are read while the app's scripts load, before the first fetch.
remoteConfig.setDefaults(firebaseDefaults);
