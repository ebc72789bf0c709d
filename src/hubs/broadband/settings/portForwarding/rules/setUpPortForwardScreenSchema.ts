import { wifiSettings } from 'config/copy/homeWifi/wifiSettings';
import type { FormErrors } from 'design/forms/findErrors';
import { array, number, object, string } from 'yup';
import type { Devices, PortForwardingRule } from '../../../network/model';

type Rules = readonly PortForwardingRule[];

const texts = wifiSettings.portForwarding.validation.errors;

const LOWEST_PORT = 1;
const HIGHEST_PORT = 65_535;
const outOfBounds = texts.range(LOWEST_PORT, HIGHEST_PORT);

// An empty port is invalid but has no message, because the customer is about to fill it in.
const port = number().typeError('').min(LOWEST_PORT, outOfBounds).max(HIGHEST_PORT, outOfBounds);

const findOverlaps = (rule: PortForwardingRule, rules: Rules = []) =>
  rules.find((other) => other.isOverlappingWith(rule));

/**
 * Validates the rules of one device against each other and against the rules of all other devices.
 * An overlap is reported under the rule's `reference`.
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
      // Passed as a function, because yup replaces placeholders in a plain string, and a device's
      // name might look like one.
      return !clash || createError({ message: () => clash });
    }),
  });

  // Strict, so that the checks above receive `PortForwardingRule` objects, not plain copies.
  return object({ items: array(rule) }).strict();
}

/**
 * Returns the first message about a rule: an empty string if a port is missing, and undefined if
 * the rule is valid.
 */
export function getRuleError(errors: FormErrors, index: number) {
  const messages = ['startPort', 'endPort', 'reference']
    .map((field) => errors[`items[${index}].${field}`])
    .filter((message) => message !== undefined);
  return messages.find(Boolean) ?? messages[0];
}
