import { RagStatusType } from 'core/gateway/schema';
import type { ServiceCheckerQuery } from 'core/operations/homeWifi/serviceChecker.generated';

export const ServiceCheckerState = { Pending: 'PENDING' } as const;

export type ServiceStatus = RagStatusType | typeof ServiceCheckerState.Pending;

/** The result of the last service check. The status is grey if there is none. */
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
