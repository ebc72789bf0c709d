import { randomUUID } from 'node:crypto';
import type {
  BroadbandPortForwardingRuleInput,
  BroadbandDeviceMutationsSetPortForwardingRulesArgs as Forwarding,
  BroadbandDeviceMutationsPauseArgs as Pausing,
  BroadbandDeviceMutationsPrioritiseArgs as Prioritising,
  BroadbandDeviceMutationsRenameArgs as Renaming,
} from 'core/gateway/schema';
import { minute } from '../clock';
import type { Device, Home } from '../home';
import { describeDevice, linkOf } from '../responses';
import { checkName, findDevice, pauseFor, refuse } from './checks';

type Which = { reference: string };

const highestPort = 65_535;

export function createRule(rule: BroadbandPortForwardingRuleInput) {
  const { startPort, endPort } = rule;
  if (startPort < 1 || endPort < startPort || endPort > highestPort) {
    refuse(`Invalid port range: ${startPort} to ${endPort}`);
  }
  return { ...rule, reference: randomUUID(), isPortRange: startPort !== endPort };
}

export function deviceChanges(home: Home, requirePack: () => void) {
  function change(reference: string, news: Partial<Device>) {
    return describeDevice(Object.assign(findDevice(home, reference), news), home);
  }

  function endPriority(device: Device) {
    if (home.priority?.device === device) home.priority = undefined;
  }

  return {
    rename: ({ reference, name }: Renaming) => change(reference, { name: checkName(name) }),

    pause({ reference, duration }: Pausing) {
      requirePack();
      return change(reference, { pause: pauseFor(duration) });
    },

    unpause({ reference }: Which) {
      requirePack();
      return change(reference, { pause: undefined });
    },

    forget({ reference }: Which) {
      const device = findDevice(home, reference);
      if (linkOf(device, home).isOnline) refuse('A connected device cannot be forgotten');
      endPriority(device);
      change(reference, { isForgotten: true, profile: undefined, pause: undefined, rules: [] });
      return true;
    },

    prioritise({ reference, durationInMinutes }: Prioritising) {
      requirePack();
      if (durationInMinutes <= 0) refuse(`Invalid duration: ${durationInMinutes} minutes`);
      const device = findDevice(home, reference);
      const start = Date.now();
      home.priority = { device, start, end: start + durationInMinutes * minute };
      return describeDevice(device, home);
    },

    // Succeeds even if the device has no priority.
    unprioritise({ reference }: Which) {
      requirePack();
      const device = findDevice(home, reference);
      endPriority(device);
      return describeDevice(device, home);
    },

    setPortForwardingRules({ reference, rules }: Forwarding) {
      change(reference, { rules: rules.map(createRule) });
      return true;
    },
  };
}
