import { isRecord } from 'helpers/values';
import { pickTyped, readJson, warnIn } from '../readJson';
import { type Cta, readCtas } from './screenContent';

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
  return Object.fromEntries(
    hubs.map((hub) => {
      const entry = pickTyped(config[hub], defaultGranularMaintenanceConfig[hub]);
      return [hub, { maintenanceModeEnabled: false, ...entry, ctas: readCtas(entry.ctas) }];
    }),
  ) as Record<Hub, HubMaintenance>;
}

const namesEveryHub = (value: unknown): value is Record<Hub, Record<string, unknown>> =>
  isRecord(value) && hubs.every((hub) => isRecord(value[hub]));
