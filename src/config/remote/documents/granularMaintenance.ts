import { isRecord } from 'helpers/values';
import { readJson } from '../readJson';
import { type Cta, readCtas } from './screenContent';

export type HubMaintenance = {
  maintenanceModeEnabled?: boolean;
  title?: string;
  message?: string;
  ctas: Cta[];
};

const inService = (title: string): HubMaintenance => ({
  maintenanceModeEnabled: false,
  title,
  message: `${title} screen is currently under maintenance and will be back soon.`,
  ctas: [],
});

export const defaultGranularMaintenanceConfig = {
  home: inService('Home'),
  tv: inService('TV'),
  broadband: inService('Broadband'),
  mobile: inService('Mobile'),
  protect: inService('Protect'),
  smartHome: inService('Smart Home'),
  vip: inService('VIP'),
};

type Hub = keyof typeof defaultGranularMaintenanceConfig;

const hubs = Object.keys(defaultGranularMaintenanceConfig) as Hub[];

export function readGranularMaintenance(text: string) {
  const config = readJson(text, namesEveryHub, defaultGranularMaintenanceConfig);
  return Object.fromEntries(
    hubs.map((hub) => [hub, { ...config[hub], ctas: readCtas(config[hub].ctas) }]),
  ) as Record<Hub, HubMaintenance>;
}

const namesEveryHub = (value: unknown): value is Record<Hub, Partial<HubMaintenance>> =>
  isRecord(value) && hubs.every((hub) => isRecord(value[hub]));
