import type { BroadbandPortForwardingRuleInput as Rule } from 'core/gateway/schema';
import { findErrors } from 'design/forms/findErrors';
import { isNotEmpty } from 'helpers/values';
import { steps } from '../../../network/changes';
import { type Devices, PortForwardingRule } from '../../../network/model';
import { toRuleInput } from '../rules/portRules';
import { setUpPortForwardScreenSchema } from '../rules/setUpPortForwardScreenSchema';

/** What the customer has made of the loaded rules of a device. */
export type RuleEdit = { reference: string; loaded?: readonly Rule[]; rules: readonly Rule[] };

/** By value, since the platform gives every rule a new reference at each change. */
const isAmong = (rules: readonly Rule[], { startPort, endPort, protocol }: Rule) =>
  rules.some(
    (rule) =>
      rule.startPort === startPort && rule.endPort === endPort && rule.protocol === protocol,
  );

/** Keeps the rules that have been added elsewhere since, and leaves out those deleted elsewhere. */
function mergeRules({ loaded = [], rules }: RuleEdit, current: readonly Rule[]) {
  const kept = rules.filter((rule) => isAmong(current, rule) || !isAmong(loaded, rule));
  const addedElsewhere = current.filter((rule) => !isAmong([...loaded, ...rules], rule));
  return [...kept, ...addedElsewhere];
}

/** Returns the complete new list for the device. */
export function applyRuleEdit(devices: Devices, edit: RuleEdit) {
  const { reference } = edit;
  const current = devices.findBy('reference', reference)?.portForwardingRules.all ?? [];
  const rules = mergeRules(edit, current.map(toRuleInput));

  // The form has checked the rules too, but against the loaded ones.
  const schema = setUpPortForwardScreenSchema(devices.filteredPortForwardingRules(reference));
  const items = rules.map(
    (rule, index) => new PortForwardingRule({ ...rule, reference: `${index}` }),
  );
  if (isNotEmpty(findErrors(schema, { items }))) {
    throw new steps.OutdatedChange('Another rule has taken one of these ports');
  }
  return { reference, rules };
}
