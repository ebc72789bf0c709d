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
  ['one beyond each', [port(0), port(65_536)], [bounds, bounds]],
  ['an empty port is wrong without a word', [port(Number.NaN), range(5, Number.NaN)], ['', '']],
  ['an empty start does not hide a wrong end', [range(Number.NaN, 70_000)], [bounds]],
  [
    'a range may not run backwards',
    [range(100, 50), range(180, 180)],
    ['Port range invalid', fine],
  ],
  ['bounds come before order', [range(100, 0)], [bounds]],
  ['another protocol is no clash', [port(443)], [fine]],
  ['a clash names the device, decoded', [port(443, 'TCP_AND_UDP')], [`${taken} to Zoë`]],
  ['the end of a range counts', [range(1000, 2000)], [`${rangeTaken} to ${devices.all[1]?.name}`]],
  ['rules of the form find each other', [port(80), range(70, 90)], [taken, rangeTaken]],
  [
    'another device comes before the form',
    [port(443, 'UDP'), port(443, 'UDP')],
    [`${taken} to Zoë`, `${taken} to Zoë`],
  ],
])('%s', (_, rules, messages) => {
  const items = rules.map((rule, at) => new PortForwardingRule({ ...rule, reference: `${at}` }));
  const errors = findErrors(schema, { items });
  expect(items.map((_, index) => getRuleError(errors, index))).toEqual(messages);
});
