import type { BroadbandPortForwardingProtocol as Protocol } from 'core/gateway/schema';
import { PortForwardingRule } from './PortForwardingRules';

type Ports = [Protocol, start: number, end?: number];

const rule = (reference: string, [protocol, startPort, endPort = startPort]: Ports) =>
  new PortForwardingRule({ reference, protocol, startPort, endPort });

test.each<[Ports, Ports, boolean]>([
  [['TCP', 80], ['TCP', 80], true],
  [['TCP', 80], ['UDP', 80], false],
  [['TCP_AND_UDP', 80], ['UDP', 80], true],
  [['TCP', 1000, 2000], ['TCP', 1500], true],
  [['TCP', 1000, 2000], ['TCP', 2000], true],
  [['TCP', 1000, 2000], ['TCP', 2000, 3000], true],
  [['TCP', 1000, 2000], ['TCP', 2001, 3000], false],
  [['TCP', 1, 65535], ['TCP', Number.NaN], false],
])('%j and %j overlap: %s', (one, other, isShared) => {
  expect(rule('a', one).isOverlappingWith(rule('b', other))).toBe(isShared);
  expect(rule('b', other).isOverlappingWith(rule('a', one))).toBe(isShared);
});

test('a rule does not overlap with itself', () => {
  expect(rule('a', ['TCP', 80]).isOverlappingWith(rule('a', ['TCP', 80]))).toBe(false);
});
