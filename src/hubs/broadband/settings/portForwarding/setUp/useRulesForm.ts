import { getLoadState } from 'core/loading/getLoadState';
import { useDmzQuery } from 'core/operations/homeWifi/dmz.generated';
import { useForm } from 'design/forms/useForm';
import { useState } from 'react';
import { mergeLists } from '../../../network/changes';
import type { PortForwardingRule } from '../../../network/model';
import { selectHub } from '../../../network/provider';
import { setUpPortForwardScreenSchema } from '../rules/setUpPortForwardScreenSchema';
import { usePortForwardingDevices } from '../usePortForwardingDevices';
import { isSameRule } from './applyRuleEdit';

/**
 * Returns a form for the rules of the device with this `reference`. Without one, the customer first
 * chooses a device without rules.
 */
export function useRulesForm(reference?: string) {
  const isEditMode = reference !== undefined;
  const dmzQuery = useDmzQuery({}, { select: selectHub });
  // Refetches at each visit, because the customer may have switched on a missing device since.
  const rulesQuery = usePortForwardingDevices(
    { hasPortForwardingRules: isEditMode },
    { refetchOnMount: 'always' },
  );
  const queries = [dmzQuery, rulesQuery];
  const states = queries.map(getLoadState);
  const devices = rulesQuery.data;

  const [chosen, choose] = useState(reference);
  // If another phone adds rules for a device, the device disappears from the choices, because
  // existing rules are edited from the overview.
  const choices = (isEditMode ? devices?.all : devices?.devicesWithoutPortForwarding) ?? [];
  const device = choices.find((choice) => choice.reference === chosen);

  const loaded = device?.portForwardingRules.all ?? [];
  const { values, errors, isDirty, isValid, setValue } = useForm(
    setUpPortForwardScreenSchema(devices?.filteredPortForwardingRules(reference), devices),
    { items: loaded },
  );

  const [previous, setPrevious] = useState(loaded);
  const loadedKey = JSON.stringify(loaded);
  if (JSON.stringify(previous) !== loadedKey) {
    setPrevious(loaded);
    // Another phone has changed the rules that the customer is editing, so merge both versions.
    if (isDirty)
      setValue('items', mergeLists(loaded, { loaded: previous, chosen: values.items }, isSameRule));
  }

  return {
    frame: {
      isLoading: states.some(({ isLoading }) => isLoading),
      isError: states.some(({ isError }) => isError),
      error: states.find(({ isError }) => isError)?.error,
      retry: () => Promise.all(queries.map(({ refetch }) => refetch())),
    },
    choices,
    device,
    loadedRules: loaded,
    choose,
    rules: values.items,
    setRules: (rules: PortForwardingRule[]) => setValue('items', rules),
    /**
     * Changes whenever the loaded rules change. Use it as the `key` of the rule editors, which
     * would otherwise keep showing the old ports.
     */
    loadedKey,
    errors,
    // Once the first rules of a device have been saved, it disappears from the choices.
    isDirty: isDirty && !!device,
    canSend: isDirty && isValid && values.items.length > 0,
    /** True if no device in this home is open to the internet yet. */
    needsConfirmation: !devices?.devicesWithPortForwarding.length && !dmzQuery.data?.dmz.isEnabled,
  };
}
