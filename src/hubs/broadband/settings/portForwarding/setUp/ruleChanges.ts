import { failures } from 'config/copy/homeWifi/errors';
import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { useDeletePortForwardingRulesMutation } from 'core/operations/homeWifi/deletePortForwardingRules.generated';
import { usePortForwardingRulesQuery } from 'core/operations/homeWifi/portForwardingRules.generated';
import { useSetPortForwardingRulesMutation } from 'core/operations/homeWifi/setPortForwardingRules.generated';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { steps, useNetworkChange } from '../../../network/changes';
import { useFetchDevices } from '../usePortForwardingDevices';
import { applyRuleEdit, hasRules } from './applyRuleEdit';

// The platform cannot change a single rule, so each change sends the complete list of a device.

const texts = wifiSettings.portForwarding;

const queryKey = usePortForwardingRulesQuery.getKey();
// After a failure, open pages show why the change no longer fits.
const onError = [steps.inBackground(steps.refetch(queryKey))];
/** Discards the old rules, which would otherwise stay if the refetch fails while the hub restarts. */
const reloadRules: steps.Step = ({ queryClient }) => void queryClient.resetQueries({ queryKey });

const firstRuleScreens: unknown[] = [
  ScreenNames.CORV_ADD_PORT_FORWARDING_CONFIRMATION_SCREEN,
  ScreenNames.CORV_SET_UP_PORT_FORWARD_SCREEN,
];

/** The customer may have gone back from the warning to the form in the meantime. */
const returnToOverview: steps.Step = ({ navigation }) => {
  if (firstRuleScreens.includes(navigation.getState()?.routes.at(-1)?.name))
    navigation.popTo(ScreenNames.CORV_PORT_FORWARDING_INTRO_SCREEN);
};

const leaveAfter = (section: string) => [reloadRules, steps.trackSuccess(section), steps.goBack];

const useRuleEdit = (onSuccess: readonly steps.Step[]) =>
  useNetworkChange({
    name: 'port rules',
    failure: failures.setPortRules,
    restartsHub: true,
    fetch: useFetchDevices(),
    apply: applyRuleEdit,
    send: useSetPortForwardingRulesMutation().mutateAsync,
    isMade: hasRules,
    onSuccess,
    onError,
  });

export const useSetRules = (isEditMode: boolean, count: number) =>
  useRuleEdit(
    isEditMode
      ? [...leaveAfter(sections.portForwardingRulesChanged), steps.toast(texts.updated)]
      : [...leaveAfter(sections.portForwardingRulesAdded), steps.toast(texts.added(count))],
  );

export const useDeleteRules = () =>
  useNetworkChange({
    name: 'port rules',
    kind: 'deletion',
    failure: failures.deletePortRules,
    restartsHub: true,
    fetch: useFetchDevices(),
    send: useDeletePortForwardingRulesMutation().mutateAsync,
    isMade: (devices, { reference }) => hasRules(devices, { reference, rules: [] }),
    onSuccess: [...leaveAfter(sections.portForwardingRulesDeleted), steps.toast(texts.deleted)],
    onError,
  });

/**
 * Saves the first rules in a home. Called from the screen that warns about the risks, and then
 * returns to the overview.
 */
export const useSetFirstRules = (count: number) =>
  useRuleEdit([reloadRules, steps.toast(texts.added(count)), returnToOverview]);
