import { groups } from 'config/copy/homeWifi/profiles';
import { useUnpauseDeviceProfileMutation } from 'core/operations/homeWifi/unpauseDeviceProfile.generated';
import { useWakeupProfileFromDowntimeMutation } from 'core/operations/homeWifi/wakeupProfileFromDowntime.generated';
import { elements, sections } from 'helpers/analyticsKeys';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { steps, useNetworkChange } from '../../../network/changes';
import type { Hub, Profile } from '../../../network/model';

const getWakeSteps = (state: 'isDowntimeActive' | 'isPaused', section: string) => ({
  isMade: (hub: Hub, sent: { reference: string }) =>
    hub.findProfileBy(sent.reference)?.[state] === false,
  onSuccess: [
    steps.refetchHub,
    steps.trackSuccess(section),
    steps.toast(groups.groupDetails.wakeDevicesSuccessMessage),
  ],
});

/** Returns a function that ends the profile's downtime or, outside downtime, its pause. */
export function useWakeProfile({ reference, isDowntimeActive }: Profile) {
  const { trackPress } = useAnalytics();
  const wakeUp = useNetworkChange(
    useWakeupProfileFromDowntimeMutation,
    getWakeSteps('isDowntimeActive', sections.wakeUpAllDowntimeDevices),
  );
  const unpause = useNetworkChange(
    useUnpauseDeviceProfileMutation,
    getWakeSteps('isPaused', sections.wakeUpAllPausedDevices),
  );

  return {
    isWaking: wakeUp.isPending || unpause.isPending,
    wake() {
      const element = isDowntimeActive ? elements.confirmWakeup : elements.confirmUnpause;
      trackPress(sections.profileDetails, element);
      (isDowntimeActive ? wakeUp : unpause).mutate({ reference });
    },
  };
}
