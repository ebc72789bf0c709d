import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import { useDeletePortForwardingRulesMutation } from 'core/operations/homeWifi/deletePortForwardingRules.generated';
import { usePortForwardingRulesQuery } from 'core/operations/homeWifi/portForwardingRules.generated';
import {
  type SetPortForwardingRulesMutationVariables,
  useSetPortForwardingRulesMutation,
} from 'core/operations/homeWifi/setPortForwardingRules.generated';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { steps, useNetworkChange } from '../../../network/changes';

// The platform knows no single rule: each change sends the whole list of a device.

const texts = wifiSettings.portForwarding;

const rulesKey = usePortForwardingRulesQuery.getKey();
const refreshRules = steps.inBackground(steps.refetch(rulesKey));
const onError = [steps.doubt(rulesKey)];

const toastAdded: steps.Step<{ variables: SetPortForwardingRulesMutationVariables }> = (tools) =>
  steps.toast(texts.added([tools.variables.rules].flat().length))(tools);

const returnToOverview: steps.Step = ({ navigation }) =>
  navigation.isFocused() && navigation.popTo(ScreenNames.CORV_PORT_FORWARDING_INTRO_SCREEN);

const leaveAfter = (section: string) => [refreshRules, steps.trackSuccess(section), steps.goBack];

export const useSetRules = (isEditMode: boolean) =>
  useNetworkChange(useSetPortForwardingRulesMutation, {
    onSuccess: isEditMode
      ? [...leaveAfter(sections.portForwardingRulesChanged), steps.toast(texts.updated)]
      : [...leaveAfter(sections.portForwardingRulesAdded), toastAdded],
    onError,
  });

export const useDeleteRules = () =>
  useNetworkChange(useDeletePortForwardingRulesMutation, {
    onSuccess: [...leaveAfter(sections.portForwardingRulesDeleted), steps.toast(texts.deleted)],
    onError,
  });

/** The first rules of a home are sent from the warning, which lies above the form. */
export const useSetFirstRules = () =>
  useNetworkChange(useSetPortForwardingRulesMutation, {
    onSuccess: [refreshRules, toastAdded, returnToOverview],
    onError,
  });
