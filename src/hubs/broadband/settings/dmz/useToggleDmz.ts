import { failures } from 'config/copy/homeWifi/errors';
import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { type DmzQuery, useDmzQuery } from 'core/operations/homeWifi/dmz.generated';
import {
  type ToggleDmzMutation,
  type ToggleDmzMutationVariables,
  useToggleDmzMutation,
} from 'core/operations/homeWifi/toggleDmz.generated';
import { sections } from 'helpers/analyticsKeys';
import { steps, useFetch, useNetworkChange } from '../../network/changes';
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

function describeOutcome(wasOn: boolean, isOn: boolean) {
  if (!isOn) return { toast: texts.disableToastMessage, section: sections.dmzDisabled };
  return wasOn
    ? { toast: texts.changeToastMessage, section: sections.dmzChanged }
    : { toast: texts.enableToastMessage, section: sections.dmzEnabled };
}

/** Changes the DMZ. With `wasOn`, fails if another phone has turned it off in the meantime. */
export const useDmzChange = (
  wasOn: boolean,
  {
    onSuccess,
    onError,
  }: {
    onSuccess: readonly steps.Step<{
      data?: ToggleDmzMutation;
      sent?: ToggleDmzMutationVariables;
    }>[];
    onError?: readonly steps.Step[];
  },
) =>
  useNetworkChange({
    name: 'DMZ',
    failure: failures.setDmz,
    restartsHub: true,
    fetch: useFetch<DmzQuery>(useDmzQuery),
    apply(latest, change: ToggleDmzMutationVariables) {
      // Turning the DMZ on again needs the warning first.
      if (wasOn && change.isEnabled && !selectHub(latest)?.dmz.isEnabled) {
        throw new steps.OutdatedChange(texts.turnedOff);
      }
      return change;
    },
    send: useToggleDmzMutation().mutateAsync,
    isMade(latest, { isEnabled, ipAddress }) {
      // The platform may leave out a DMZ that is off.
      const dmz = selectHub(latest)?.dmz;
      return dmz?.isEnabled === isEnabled && (!isEnabled || dmz.ipAddress === ipAddress);
    },
    onSuccess,
    onError,
  });

/** Changes the address of the DMZ or turns it off, then shows the result. */
export const useToggleDmz = (wasOn: boolean, onError: () => void) =>
  useDmzChange(wasOn, {
    onSuccess: [
      (tools) => {
        const isOn = readDmz(tools.data)?.isEnabled ?? !!tools.sent?.isEnabled;
        const { toast, section } = describeOutcome(wasOn, isOn);
        steps.toast(toast)(tools);
        steps.trackSuccess(section)(tools);
      },
      refreshDmz,
    ],
    onError: [onError],
  });
