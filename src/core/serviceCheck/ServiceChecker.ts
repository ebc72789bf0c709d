import { RagStatusType } from 'core/gateway/schema';
import type { ServiceCheckerQuery } from 'core/operations/homeWifi/serviceChecker.generated';

export const ServiceCheckerState = { Pending: 'PENDING' } as const;

export type ServiceStatus = RagStatusType | typeof ServiceCheckerState.Pending;

/** How the customer's services did at the last check. Without an answer nobody knows: grey. */
export class ServiceChecker {
  readonly timestamp?: string;
  readonly ragStatus: RagStatusType;

  constructor(response?: ServiceCheckerQuery) {
    const check = response?.me?.serviceCheck;
    this.timestamp = check?.timestamp ?? undefined;
    this.ragStatus = check?.ragStatus ?? RagStatusType.Grey;
  }
}

export const selectServiceChecker = (response: ServiceCheckerQuery) => new ServiceChecker(response);
