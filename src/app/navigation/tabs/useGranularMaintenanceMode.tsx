import { type HubMaintenance, readGranularMaintenance, useRemoteSetting } from 'config/remote';
import { useGate } from 'core/changes/useGate';
import { loadScreen } from 'design/navigation';
import { type ComponentType, useMemo } from 'react';

export type TabScreens = Record<
  'HomeTab' | 'TvTab' | 'BroadbandTab' | 'MobileTab' | 'ProtectTab' | 'SmartHomeTab' | 'VipTab',
  ComponentType
>;

const GranularMaintenanceMode = loadScreen(
  () => import('../../gates/blocking/GranularMaintenanceMode'),
  'GranularMaintenanceMode',
);

const unlessInMaintenance = (entry: HubMaintenance, Hub: ComponentType): ComponentType =>
  entry.maintenanceModeEnabled ? () => <GranularMaintenanceMode screen={entry} /> : Hub;

function useGranularMaintenanceConfig() {
  const text = useGate(useRemoteSetting('GRANULAR_MAINTENANCE_MODE'));
  return useMemo(() => readGranularMaintenance(text), [text]);
}

/** Replaces each hub that is under maintenance with the operator's message. */
export function useGranularMaintenanceMode(hubs: TabScreens): TabScreens {
  const config = useGranularMaintenanceConfig();
  return useMemo(
    () => ({
      HomeTab: unlessInMaintenance(config.home, hubs.HomeTab),
      TvTab: unlessInMaintenance(config.tv, hubs.TvTab),
      BroadbandTab: unlessInMaintenance(config.broadband, hubs.BroadbandTab),
      MobileTab: unlessInMaintenance(config.mobile, hubs.MobileTab),
      ProtectTab: unlessInMaintenance(config.protect, hubs.ProtectTab),
      SmartHomeTab: unlessInMaintenance(config.smartHome, hubs.SmartHomeTab),
      VipTab: unlessInMaintenance(config.vip, hubs.VipTab),
    }),
    [config, hubs],
  );
}
