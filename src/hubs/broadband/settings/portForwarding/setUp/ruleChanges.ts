import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { useDeletePortForwardingRulesMutation } from 'core/operations/homeWifi/deletePortForwardingRules.generated';
import { usePortForwardingRulesQuery } from 'core/operations/homeWifi/portForwardingRules.generated';
import { useSetPortForwardingRulesMutation } from 'core/operations/homeWifi/setPortForwardingRules.generated';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { steps, useFreshChange, useNetworkChange } from '../../../network/changes';
import { useFetchDevices } from '../usePortForwardingDevices';
import { applyRuleEdit, hasRules, type RuleEdit } from './applyRuleEdit';

// The platform cannot change a single rule, so each change sends the complete list of a device.

const texts = wifiSettings.portForwarding;

const rulesKey = usePortForwardingRulesQuery.getKey();
const refreshRules = steps.inBackground(steps.refetch(rulesKey));
const onError = [steps.markStale(rulesKey)];

const toastAdded: steps.Step<{ variables: RuleEdit }> = (tools) =>
  steps.toast(texts.added(tools.variables.rules.length))(tools);

const returnToOverview: steps.Step = ({ navigation }) =>
  navigation.isFocused() && navigation.popTo(ScreenNames.CORV_PORT_FORWARDING_INTRO_SCREEN);

const leaveAfter = (section: string) => [refreshRules, steps.trackSuccess(section), steps.goBack];

const useRuleEdit = () => ({ fetch: useFetchDevices(), apply: applyRuleEdit, isMade: hasRules });

export const useSetRules = (isEditMode: boolean) =>
  useFreshChange(useSetPortForwardingRulesMutation, {
    ...useRuleEdit(),
    onSuccess: isEditMode
      ? [...leaveAfter(sections.portForwardingRulesChanged), steps.toast(texts.updated)]
      : [...leaveAfter(sections.portForwardingRulesAdded), toastAdded],
    onError,
  });

export const useDeleteRules = () =>
  useNetworkChange(useDeletePortForwardingRulesMutation, {
    fetch: useFetchDevices(),
    isMade: (devices, { reference }) => hasRules(devices, { reference, rules: [] }),
    onSuccess: [...leaveAfter(sections.portForwardingRulesDeleted), steps.toast(texts.deleted)],
    onError,
  });

/**
 * Saves the first rules in a home. Called from the screen that warns about the risks, and then
 * returns to the overview.
 */
export const useSetFirstRules = () =>
  useFreshChange(useSetPortForwardingRulesMutation, {
    ...useRuleEdit(),
    onSuccess: [refreshRules, toastAdded, returnToOverview],
    onError,
  });
