import type { BroadbandPortForwardingProtocol as Protocol } from 'core/gateway/schema';
import { findErrors } from 'design/forms/findErrors';
import { Devices, PortForwardingRule } from '../../../network/model';
import { getRuleError, setUpPortForwardScreenSchema } from './setUpPortForwardScreenSchema';

const port = (startPort: number, protocol: Protocol = 'TCP') => ({
  startPort,
  endPort: startPort,
  protocol,
});
const range = (start: number, endPort: number) => ({ ...port(start), endPort, isPortRange: true });

const devices = new Devices([
  {
    reference: 'laptop',
    name: 'Zo\\u00eb',
    portForwardingRules: [{ reference: 'web', ...port(443, 'UDP') }],
  },
  {
    reference: 'console',
    // biome-ignore lint/suspicious/noTemplateCurlyInString: a name that looks like a placeholder
    name: '${path}',
    portForwardingRules: [{ reference: 'game', ...port(2000, 'TCP_AND_UDP') }],
  },
]);
const schema = setUpPortForwardScreenSchema(devices.filteredPortForwardingRules(''), devices);

const fine = undefined;
const bounds = 'Port numbers must be within the range of 1 and 65535';
const taken = 'This port is already assigned';
const rangeTaken = 'One or more ports within this range are already assigned';

test.each<[string, ReturnType<typeof port>[], (string | undefined)[]]>([
  ['the lowest and the highest port', [port(1), port(65_535)], [fine, fine]],
  ['ports just outside the bounds', [port(0), port(65_536)], [bounds, bounds]],
  [
    'an empty port is invalid without a message',
    [port(Number.NaN), range(5, Number.NaN)],
    ['', ''],
  ],
  ['an empty start does not hide the error of the end', [range(Number.NaN, 70_000)], [bounds]],
  [
    'a range must not run backwards',
    [range(100, 50), range(180, 180)],
    ['Port range invalid', fine],
  ],
  ['reports the bounds before the order', [range(100, 0)], [bounds]],
  ['rules with different protocols do not overlap', [port(443)], [fine]],
  [
    'the message about an overlap includes the decoded device name',
    [port(443, 'TCP_AND_UDP')],
    [`${taken} to Zoë`],
  ],
  ['a range includes its end', [range(1000, 2000)], [`${rangeTaken} to ${devices.all[1]?.name}`]],
  ['finds overlaps within the form', [port(80), range(70, 90)], [taken, rangeTaken]],
  [
    'reports an overlap with another device before one within the form',
    [port(443, 'UDP'), port(443, 'UDP')],
    [`${taken} to Zoë`, `${taken} to Zoë`],
  ],
])('%s', (_, rules, messages) => {
  const items = rules.map((rule, at) => new PortForwardingRule({ ...rule, reference: `${at}` }));
  const errors = findErrors(schema, { items });
  expect(items.map((_, index) => getRuleError(errors, index))).toEqual(messages);
});
