import type { BroadbandPortForwardingRuleInput as Rule } from 'core/gateway/schema';
import { findErrors } from 'design/forms/findErrors';
import { isNotEmpty } from 'helpers/values';
import { steps } from '../../../network/changes';
import { type Devices, PortForwardingRule } from '../../../network/model';
import { toRuleInput } from '../rules/portRules';
import { setUpPortForwardScreenSchema } from '../rules/setUpPortForwardScreenSchema';

/** The rules of a device as they were loaded and as the customer has edited them. */
export type RuleEdit = { reference: string; loaded?: readonly Rule[]; rules: readonly Rule[] };

type Ports = Pick<PortForwardingRule, 'startPort' | 'endPort' | 'protocol'>;

/** Compares by value, because the platform gives every rule a new reference at each change. */
const findSame = <Item extends Ports>(
  rules: readonly Item[],
  { startPort, endPort, protocol }: Ports,
) =>
  rules.find(
    (rule) =>
      rule.startPort === startPort && rule.endPort === endPort && rule.protocol === protocol,
  );

/**
 * Applies the customer's edit of the `loaded` rules to the `current` rules. Another phone may have
 * changed the rules in the meantime: rules added there stay, and rules deleted there are removed.
 */
export function mergeRules<Item extends Ports>(
  { loaded = [], rules }: { loaded?: readonly Item[]; rules: readonly Item[] },
  current: readonly Item[],
): Item[] {
  const kept = rules.flatMap(
    (rule) => findSame(current, rule) ?? (findSame(loaded, rule) ? [] : rule),
  );
  const addedElsewhere = current.filter((rule) => !findSame([...loaded, ...rules], rule));
  return [...kept, ...addedElsewhere];
}

/** Returns the complete new list for the device. */
export function applyRuleEdit(devices: Devices, edit: RuleEdit) {
  const { reference } = edit;
  const current = devices.findBy('reference', reference)?.portForwardingRules.all ?? [];
  const rules = mergeRules(edit, current.map(toRuleInput));

  // The form has already checked the rules, but only against the rules that were loaded then.
  const schema = setUpPortForwardScreenSchema(devices.filteredPortForwardingRules(reference));
  const items = rules.map(
    (rule, index) => new PortForwardingRule({ ...rule, reference: `${index}` }),
  );
  if (isNotEmpty(findErrors(schema, { items }))) {
    throw new steps.OutdatedChange('Another rule already uses one of these ports');
  }
  return { reference, rules };
}
