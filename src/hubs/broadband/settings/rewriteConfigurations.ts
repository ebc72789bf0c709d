import type { BroadbandWirelessConfigurationInput as Configuration } from 'core/gateway/schema';

type Switch = 'isEnabled' | 'isBroadcastingEnabled';
type Received = Omit<Configuration, Switch> & Partial<Record<Switch, boolean | null>>;
type Change = Partial<Pick<Configuration, 'ssid' | 'password' | 'securityLevel'>>;

/** The hub takes only the whole list: every band, in its order, with exactly these six fields. */
export const rewriteConfigurations = (
  configurations: readonly Received[],
  changeFor: (band: Configuration['band']) => Change,
): Configuration[] =>
  configurations.map(({ band, securityLevel, ssid, password, ...switches }) => ({
    band,
    securityLevel,
    ssid,
    password,
    isBroadcastingEnabled: switches.isBroadcastingEnabled ?? true,
    isEnabled: switches.isEnabled ?? true,
    ...changeFor(band),
  }));
