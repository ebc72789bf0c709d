import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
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

type SentRules = { reference: string; rules: Rule | Rule[] };

const getRules = (devices: Devices, reference: string) =>
  (devices.findBy('reference', reference)?.portForwardingRules.all ?? []).map(toRuleInput);

/** True if the device has exactly these rules, in any order. */
export function hasRules(devices: Devices, { reference, rules }: SentRules) {
  const sent = [rules].flat();
  const current = getRules(devices, reference);
  return current.length === sent.length && sent.every((rule) => findSame(current, rule));
}

/** Returns the complete new list for the device. */
export function applyRuleEdit(devices: Devices, { reference, ...edit }: RuleEdit) {
  const rules = mergeRules(edit, getRules(devices, reference));

  // Another phone may have opened the same ports since the form checked the rules.
  const schema = setUpPortForwardScreenSchema(devices.filteredPortForwardingRules(reference));
  const items = rules.map(
    (rule, index) => new PortForwardingRule({ ...rule, reference: `${index}` }),
  );
  if (isNotEmpty(findErrors(schema, { items }))) {
    throw new steps.OutdatedChange(wifiSettings.portForwarding.openedElsewhere);
  }
  return { reference, rules };
}
