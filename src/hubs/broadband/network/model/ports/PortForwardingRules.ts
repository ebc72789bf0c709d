import { BroadbandPortForwardingProtocol as Protocol } from 'core/gateway/schema';
import { BaseCollection } from 'helpers/BaseCollection';
import type { List, Maybe, PortRuleRecord } from '../records';
import { doScheduleTimesOverlap } from '../schedules/times';

/** Forwards the traffic on a port, or on a range of ports, to one device. */
export class PortForwardingRule {
  readonly reference: string;
  readonly protocol?: Protocol;
  /** NaN until the customer has entered a port. For a single port, start and end are equal. */
  readonly startPort: number;
  readonly endPort: number;
  readonly isPortRange: boolean;

  constructor(record: PortRuleRecord) {
    this.reference = record.reference ?? '';
    this.protocol = record.protocol ?? undefined;
    this.startPort = record.startPort ?? Number.NaN;
    this.endPort = record.endPort ?? Number.NaN;
    this.isPortRange = record.isPortRange ?? false;
  }

  get hasStartAndEndPortNumbers() {
    return !Number.isNaN(this.startPort) && !Number.isNaN(this.endPort);
  }

  isOverlappingProtocol(protocol?: Protocol) {
    return protocol === this.protocol || [protocol, this.protocol].includes(Protocol.TcpAndUdp);
  }

  /** True if both rules use the same port and protocol. A rule never overlaps with itself. */
  isOverlappingWith(other: PortForwardingRule) {
    if (other.reference === this.reference || !this.isOverlappingProtocol(other.protocol)) {
      return false;
    }
    const { start, end } = doScheduleTimesOverlap(
      this.startPort,
      this.endPort,
      other.startPort,
      other.endPort,
    );
    // Unlike times, port ranges also overlap if one starts with the last port of the other.
    return start || end || this.endPort === other.startPort || other.endPort === this.startPort;
  }
}

export class PortForwardingRules extends BaseCollection<PortRuleRecord, PortForwardingRule> {
  constructor(records?: Maybe<List<PortRuleRecord>>) {
    super(PortForwardingRule, records);
  }
}
