import {
  type BroadbandPortForwardingRuleInput,
  BroadbandPortForwardingProtocol as Protocol,
} from 'core/gateway/schema';
import { PortForwardingRule } from '../../../network/model';

/** Returns a temporary reference for a new rule, until the platform assigns one. */
const generateId = () => String(Date.now());

export const generateNewRule = (isPortRange: boolean) =>
  new PortForwardingRule({ reference: generateId(), isPortRange, protocol: Protocol.TcpAndUdp });

/** Returns NaN for an empty field. */
export const validatePortNumber = (text: string) => (text === '' ? Number.NaN : Number(text));

export const convertNumberToString = (port?: number) =>
  port === undefined || Number.isNaN(port) ? undefined : String(port);

/**
 * Returns the fields that the platform accepts. A range needs no field of its own, because the
 * platform recognises it by its two ports.
 */
export const toRuleInput = ({
  startPort,
  endPort,
  protocol = Protocol.TcpAndUdp,
}: PortForwardingRule): BroadbandPortForwardingRuleInput => ({ startPort, endPort, protocol });
