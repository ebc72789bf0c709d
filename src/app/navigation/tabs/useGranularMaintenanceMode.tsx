import { type HubMaintenance, readGranularMaintenance, useRemoteSetting } from 'config/remote';
import { loadScreen } from 'design/navigation';
import { HomeNavigator } from 'hubs/home/HomeNavigator';
import { type ComponentType, useMemo } from 'react';
import { getSharedScreens } from '../dynamicScreens';
import { loadHub } from '../loadHub';

// Imported directly, unlike the other hubs, because nearly every start opens Home.
const Home = () => <HomeNavigator sharedScreens={getSharedScreens()} />;
const Tv = loadHub(() => import('hubs/tv/navigation/TVNavigator'), 'TVNavigator');
const Broadband = loadHub(
  () => import('hubs/broadband/navigation/BroadbandNavigator'),
  'BroadbandNavigator',
);
const Mobile = loadHub(() => import('hubs/mobile/navigation/MobileNavigator'), 'MobileNavigator');
const Protect = loadHub(
  () => import('hubs/smart-home/navigation/ProtectNavigator'),
  'ProtectNavigator',
);
const SmartHome = loadHub(
  () => import('hubs/smart-home/navigation/SmartHomeNavigator'),
  'SmartHomeNavigator',
);
const Vip = loadHub(
  () => import('hubs/loyalty/navigation/VIPScreensNavigator'),
  'VIPScreensNavigator',
);

export const lazyHubs = [Tv, Broadband, Mobile, Protect, SmartHome, Vip];

const GranularMaintenanceMode = loadScreen(
  () => import('../../gates/blocking/GranularMaintenanceMode'),
  'GranularMaintenanceMode',
);

const unlessInMaintenance = (entry: HubMaintenance, Hub: ComponentType): ComponentType =>
  entry.maintenanceModeEnabled ? () => <GranularMaintenanceMode screen={entry} /> : Hub;

function useGranularMaintenanceConfig() {
  const text = useRemoteSetting('GRANULAR_MAINTENANCE_MODE');
  return useMemo(() => readGranularMaintenance(text), [text]);
}

/**
 * Returns the component for each tab: its hub, or the operator's message while the hub is under
 * maintenance.
 */
export function useGranularMaintenanceMode() {
  const config = useGranularMaintenanceConfig();
  return useMemo(
    () => ({
      HomeTab: unlessInMaintenance(config.home, Home),
      TvTab: unlessInMaintenance(config.tv, Tv),
      BroadbandTab: unlessInMaintenance(config.broadband, Broadband),
      MobileTab: unlessInMaintenance(config.mobile, Mobile),
      ProtectTab: unlessInMaintenance(config.protect, Protect),
      SmartHomeTab: unlessInMaintenance(config.smartHome, SmartHome),
      VipTab: unlessInMaintenance(config.vip, Vip),
    }),
    [config],
  );
}

export type TabScreens = ReturnType<typeof useGranularMaintenanceMode>;
