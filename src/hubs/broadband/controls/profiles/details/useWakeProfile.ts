import { failures } from 'config/copy/homeWifi/errors';
import { groups } from 'config/copy/homeWifi/profiles';
import { useUnpauseDeviceProfileMutation } from 'core/operations/homeWifi/unpauseDeviceProfile.generated';
import { useWakeupProfileFromDowntimeMutation } from 'core/operations/homeWifi/wakeupProfileFromDowntime.generated';
import { elements, sections } from 'helpers/analyticsKeys';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { steps, useNetworkChange } from '../../../network/changes';
import type { Profile } from '../../../network/model';

/** Returns a function that ends the profile's downtime or, outside downtime, its pause. */
export function useWakeProfile({ reference, displayName, isDowntimeActive, schedules }: Profile) {
  const { trackPress } = useAnalytics();
  const wakeUp = useWakeupProfileFromDowntimeMutation();
  const unpause = useUnpauseDeviceProfileMutation();

  const waking = useNetworkChange({
    name: `waking ${reference}`,
    failure: failures.wakeProfile(displayName),
    send: (state: 'isDowntimeActive' | 'isPaused'): Promise<unknown> =>
      (state === 'isPaused' ? unpause : wakeUp).mutateAsync({ reference }),
    isMade(hub, state) {
      const profile = hub.findProfileBy(reference);
      // A pause from another phone hides a downtime, but does not end it.
      const isAsleep = state === 'isPaused' ? profile?.isPaused : profile?.isPausedOrDowntime;
      return isAsleep === false;
    },
    onSuccess: [
      (tools) =>
        steps.trackSuccess(
          tools.sent === 'isPaused'
            ? sections.wakeUpAllPausedDevices
            : sections.wakeUpAllDowntimeDevices,
        )(tools),
      // A downtime that has started during the pause goes on, as the page then shows.
      (tools) =>
        (tools.sent === 'isPaused' && schedules.activeDowntime) ||
        steps.toast(groups.groupDetails.wakeDevicesSuccessMessage)(tools),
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
