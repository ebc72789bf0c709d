import { failures } from 'config/copy/homeWifi/errors';
import { groups } from 'config/copy/homeWifi/profiles';
import { useUnpauseDeviceProfileMutation } from 'core/operations/homeWifi/unpauseDeviceProfile.generated';
import { useWakeupProfileFromDowntimeMutation } from 'core/operations/homeWifi/wakeupProfileFromDowntime.generated';
import { elements, sections } from 'helpers/analyticsKeys';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { steps, useNetworkChange } from '../../../network/changes';
import type { Profile } from '../../../network/model';

/** Returns a function that ends the profile's pause and its downtime. */
export function useWakeProfile({ reference, displayName, isDowntimeActive, schedules }: Profile) {
  const { trackPress } = useAnalytics();
  const wakeUp = useWakeupProfileFromDowntimeMutation();
  const unpause = useUnpauseDeviceProfileMutation();

  const waking = useNetworkChange({
    name: `waking ${reference}`,
    failure: failures.wakeProfile(displayName),
    async send(state: 'isDowntimeActive' | 'isPaused') {
      if (state === 'isPaused') await unpause.mutateAsync({ reference });
      // A downtime that has started during the pause would keep the devices off the Wi-Fi.
      const isInDowntime = state === 'isDowntimeActive' || schedules.activeDowntime;
      if (isInDowntime) await wakeUp.mutateAsync({ reference });
    },
    isMade: (hub) => hub.findProfileBy(reference)?.isPausedOrDowntime === false,
    onSuccess: [
      (tools) =>
        steps.trackSuccess(
          tools.sent === 'isPaused'
            ? sections.wakeUpAllPausedDevices
            : sections.wakeUpAllDowntimeDevices,
        )(tools),
      steps.toast(groups.groupDetails.wakeDevicesSuccessMessage),
    ],
  });

  return {
    isWaking: waking.isPending,
    wake() {
      const element = isDowntimeActive ? elements.confirmWakeup : elements.confirmUnpause;
      trackPress(sections.profileDetails, element);
      waking.mutate(isDowntimeActive ? 'isDowntimeActive' : 'isPaused');
    },
  };
}
