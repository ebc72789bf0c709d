import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import type { BroadbandPortForwardingRuleInput as Rule } from 'core/gateway/schema';
import { findErrors } from 'design/forms/findErrors';
import { isNotEmpty } from 'helpers/values';
import { mergeLists, steps } from '../../../network/changes';
import { type Devices, PortForwardingRule } from '../../../network/model';
import { toRuleInput } from '../rules/portRules';
import { setUpPortForwardScreenSchema } from '../rules/setUpPortForwardScreenSchema';

/** The rules of a device as they were loaded and as the customer has edited them. */
export type RuleEdit = { reference: string; loaded?: readonly Rule[]; rules: readonly Rule[] };

type Ports = Pick<PortForwardingRule, 'startPort' | 'endPort' | 'protocol'>;

/** Compares by value, because the platform gives every rule a new reference at each change. */
export const isSameRule = (one: Ports, other: Ports) =>
  one.startPort === other.startPort &&
  one.endPort === other.endPort &&
  one.protocol === other.protocol;

type SentRules = { reference: string; rules: Rule | Rule[] };

const getRules = (devices: Devices, reference: string) =>
  (devices.findBy('reference', reference)?.portForwardingRules.all ?? []).map(toRuleInput);

/** True if the device has exactly these rules, in any order. */
export function hasRules(devices: Devices, { reference, rules }: SentRules) {
  const sent = [rules].flat();
  const current = getRules(devices, reference);
  return (
    current.length === sent.length &&
    sent.every((rule) => current.some((other) => isSameRule(other, rule)))
  );
}

/** Returns the complete new list for the device. */
export function applyRuleEdit(devices: Devices, { reference, loaded, rules: chosen }: RuleEdit) {
  const rules = mergeLists(getRules(devices, reference), { loaded, chosen }, isSameRule);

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
