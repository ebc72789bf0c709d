import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'core/store';
import { mapCorvaneEntitlements } from './entitlements';
import { isCorvaneEnabled } from './isCorvaneEnabled';

export const selectCorvaneState = createSelector(
  [
    ({ corvane }: RootState) => corvane,
    mapCorvaneEntitlements,
    (_: RootState, isEnabled = isCorvaneEnabled()) => isEnabled,
  ],
  (corvane, permissions, isEnabled) => {
    const { hubInPortfolio, userInteractions, prioritisedDeviceLog } = corvane;
    const isHubInPortfolio = hubInPortfolio === true;
    const isCorvaneCustomer = isEnabled && isHubInPortfolio;
    const hasWifiPack = permissions.hasWifiPackEntitlements;

    return {
      isCorvaneEnabled: isEnabled,
      isCorvaneCustomer,
      permissions,
      hasWifiPack,
      hubInPortfolio,
      isHubInPortfolio,
      isCorvaneAccountActivated: corvane.corvAccountActivated,
      isHubFirmwareSupported: corvane.hubFirmwareSupported,
      isHubReady: corvane.corvAccountActivated && corvane.hubFirmwareSupported,
      hubActivationStartTime: corvane.hubActivationStartTime,
      hasVisitedFirmwareHelpScreen: corvane.visitedFirmwareHelpScreen,
      podOnboarding: corvane.podOnboarding,
      userInteractions,
      prioritisedDeviceLog,
      hasUserPrioritisedDevicesBefore: prioritisedDeviceLog.length > 0,
      showFeatureOnboarding:
        isCorvaneCustomer && hasWifiPack && !userInteractions.dismissedFeatureOnboarding,
    };
  },
);

export type CorvanePlatformState = ReturnType<typeof selectCorvaneState>;
