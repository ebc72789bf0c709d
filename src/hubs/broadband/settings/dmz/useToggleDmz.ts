import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { type DmzQuery, useDmzQuery } from 'core/operations/homeWifi/dmz.generated';
import {
  type ToggleDmzMutation,
  type ToggleDmzMutationVariables,
  useToggleDmzMutation,
} from 'core/operations/homeWifi/toggleDmz.generated';
import { sections } from 'helpers/analyticsKeys';
import { steps, useFetch, useFreshChange } from '../../network/changes';
import { selectHub } from '../../network/provider';

const texts = wifiSettings.dmz;

const readDmz = (response?: ToggleDmzMutation) =>
  response?.broadband?.wirelessInternetHub?.dmz?.toggleBroadbandDMZ;

/**
 * Caches the response to a change until the refetch is done, because the form would otherwise treat
 * the saved change as unsaved.
 */
export const refreshDmz: steps.Step<{ data?: ToggleDmzMutation }> = ({ data, queryClient }) => {
  const dmz = readDmz(data);
  queryClient.setQueryData<DmzQuery>(useDmzQuery.getKey({}), (stored) => {
    const hub = stored?.broadband?.wirelessInternetHub;
    return hub && dmz ? { broadband: { wirelessInternetHub: { ...hub, dmz } } } : stored;
  });
  queryClient.invalidateQueries({ queryKey: useDmzQuery.getKey() });
};

export const markDmzStale = steps.markStale(useDmzQuery.getKey());

function describeOutcome(wasOn: boolean, isOn: boolean) {
  if (!isOn) return { toast: texts.disableToastMessage, section: sections.dmzDisabled };
  return wasOn
    ? { toast: texts.changeToastMessage, section: sections.dmzChanged }
    : { toast: texts.enableToastMessage, section: sections.dmzEnabled };
}

/** Fetches the current state of the DMZ, and recognises a change that has already been made. */
export const useDmzCheck = () => ({
  fetch: useFetch<DmzQuery>(useDmzQuery),
  isMade(latest: DmzQuery, { isEnabled, ipAddress }: ToggleDmzMutationVariables) {
    const dmz = latest.broadband?.wirelessInternetHub?.dmz;
    return dmz?.isEnabled === isEnabled && (!isEnabled || dmz.ipAddress === ipAddress);
  },
});

/** Changes the address of the DMZ or turns it off, then shows the result. */
export function useToggleDmz(wasOn: boolean) {
  return useFreshChange(useToggleDmzMutation, {
    ...useDmzCheck(),
    apply(latest, change: ToggleDmzMutationVariables) {
      // If another phone has turned the DMZ off, turning it on again needs the warning first.
      if (change.isEnabled && !selectHub(latest)?.dmz.isEnabled) {
        throw new steps.OutdatedChange();
      }
      return change;
    },
    onSuccess: [
      (tools) => {
        const isOn = readDmz(tools.data)?.isEnabled ?? tools.variables.isEnabled;
        const { toast, section } = describeOutcome(wasOn, isOn);
        steps.toast(toast)(tools);
        steps.trackSuccess(section)(tools);
      },
      refreshDmz,
    ],
    onError: [markDmzStale],
  });
}
