import { isRecord } from 'helpers/values';
import { readJson, warnIn } from '../readJson';
import { type Cta, orUndefined, readCtas } from './screenContent';

export type HubMaintenance = {
  maintenanceModeEnabled?: boolean;
  title?: string;
  message?: string;
  ctas: Cta[];
};

const withoutMaintenance = (title: string): HubMaintenance => ({
  maintenanceModeEnabled: false,
  title,
  message: `${title} screen is currently under maintenance and will be back soon.`,
  ctas: [],
});

export const defaultGranularMaintenanceConfig = {
  home: withoutMaintenance('Home'),
  tv: withoutMaintenance('TV'),
  broadband: withoutMaintenance('Broadband'),
  mobile: withoutMaintenance('Mobile'),
  protect: withoutMaintenance('Protect'),
  smartHome: withoutMaintenance('Smart Home'),
  vip: withoutMaintenance('VIP'),
};

type Hub = keyof typeof defaultGranularMaintenanceConfig;

const hubs = Object.keys(defaultGranularMaintenanceConfig) as Hub[];

export function readGranularMaintenance(text: string) {
  const config = readJson(
    text,
    namesEveryHub,
    defaultGranularMaintenanceConfig,
    warnIn('readGranularMaintenance'),
  );
  return Object.fromEntries(hubs.map((hub) => [hub, readHub(config[hub])])) as Record<
    Hub,
    HubMaintenance
  >;
}

/** Ignores values of the wrong type: the text "false" must not close a hub. */
const readHub = (entry: Record<string, unknown>): HubMaintenance => ({
  maintenanceModeEnabled: entry.maintenanceModeEnabled === true,
  title: orUndefined(entry.title),
  message: orUndefined(entry.message),
  ctas: readCtas(entry.ctas),
});

const namesEveryHub = (value: unknown): value is Record<Hub, Record<string, unknown>> =>
  isRecord(value) && hubs.every((hub) => isRecord(value[hub]));
