import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import type { FormErrors } from 'design/forms/findErrors';
import { array, number, object, string } from 'yup';
import type { Devices, PortForwardingRule } from '../../../network/model';

type Rules = readonly PortForwardingRule[];

const texts = wifiSettings.portForwarding.validation.errors;

const LOWEST_PORT = 1;
const HIGHEST_PORT = 65_535;
const outOfBounds = texts.range(LOWEST_PORT, HIGHEST_PORT);

// An empty port holds the form up without a word: the customer is about to fill it in.
const port = number().typeError('').min(LOWEST_PORT, outOfBounds).max(HIGHEST_PORT, outOfBounds);

const findOverlaps = (rule: PortForwardingRule, rules: Rules = []) =>
  rules.find((other) => other.isOverlappingWith(rule));

/**
 * Judges the rules of one device, against each other and against the existing ones of all other
 * devices. A clash is reported at the rule's reference.
 */
export function setUpPortForwardScreenSchema(existingRules?: Rules, devices?: Devices) {
  function describeClash(rule: PortForwardingRule, items: Rules) {
    const existing = findOverlaps(rule, existingRules);
    if (existing) {
      const describe = rule.isPortRange ? texts.overlapsExistingRange : texts.overlapsExistingPort;
      return describe(devices?.findDeviceByPortForwardingRule(existing)?.displayName ?? '');
    }
    if (findOverlaps(rule, items)) {
      return rule.isPortRange ? texts.overlapNewRange : texts.overlapNewPort;
    }
  }

  const rule = object({
    startPort: port,
    endPort: port.test(
      'isInOrder',
      texts.invalidRange,
      (endPort, { parent }) => endPort !== undefined && !(parent.startPort > endPort),
    ),
    reference: string().test('isFree', (_, { parent, from, createError }) => {
      const clash = describeClash(parent, from?.at(-1)?.value.items);
      // From a function, since a device's name must not be read as a template.
      return !clash || createError({ message: () => clash });
    }),
  });

  // Strict, so that the checks get the rules themselves and not plain copies.
  return object({ items: array(rule) }).strict();
}

/** The first thing to say about a rule: empty if a port is only missing, absent if all is well. */
export function getRuleError(errors: FormErrors, index: number) {
  const messages = ['startPort', 'endPort', 'reference']
    .map((field) => errors[`items[${index}].${field}`])
    .filter((message) => message !== undefined);
  return messages.find(Boolean) ?? messages[0];
}
