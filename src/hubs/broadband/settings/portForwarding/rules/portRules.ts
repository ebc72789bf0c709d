import {
  type BroadbandPortForwardingRuleInput,
  BroadbandPortForwardingProtocol as Protocol,
} from 'core/gateway/schema';
import { PortForwardingRule } from '../../../network/model';

/** Tells a new rule from the others until the platform has given it a reference. */
const generateId = () => String(Date.now());

export const generateNewRule = (isPortRange: boolean) =>
  new PortForwardingRule({ reference: generateId(), isPortRange, protocol: Protocol.TcpAndUdp });

/** An empty port is held as not a number. */
export const validatePortNumber = (text: string) => (text === '' ? Number.NaN : Number(text));

export const convertNumberToString = (port?: number) =>
  port === undefined || Number.isNaN(port) ? undefined : String(port);

/** All that the platform is told of a rule. It knows a range by its two ports. */
export const toRuleInput = ({
  startPort,
  endPort,
  protocol = Protocol.TcpAndUdp,
}: PortForwardingRule): BroadbandPortForwardingRuleInput => ({ startPort, endPort, protocol });
