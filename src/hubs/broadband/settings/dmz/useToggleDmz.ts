import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { useDmzQuery } from 'core/operations/homeWifi/dmz.generated';
import { useToggleDmzMutation } from 'core/operations/homeWifi/toggleDmz.generated';
import { sections } from 'helpers/analyticsKeys';
import { steps, useNetworkChange } from '../../network/changes';

const texts = wifiSettings.dmz;

export const refreshDmz = steps.inBackground(steps.refetch(useDmzQuery.getKey()));

function describeOutcome(wasOn: boolean, isOn: boolean) {
  if (!isOn) return { toast: texts.disableToastMessage, section: sections.dmzDisabled };
  return wasOn
    ? { toast: texts.changeToastMessage, section: sections.dmzChanged }
    : { toast: texts.enableToastMessage, section: sections.dmzEnabled };
}

/** Moves the DMZ or switches it off, and tells of what the hub answers. */
export const useToggleDmz = (wasOn: boolean) =>
  useNetworkChange(useToggleDmzMutation, {
    onSuccess: [
      (tools) => {
        const dmz = tools.data.broadband?.wirelessInternetHub?.dmz?.toggleBroadbandDMZ;
        const { toast, section } = describeOutcome(wasOn, !!dmz?.isEnabled);
        steps.toast(toast)(tools);
        steps.trackSuccess(section)(tools);
      },
      refreshDmz,
    ],
  });
