import { ESimFulfilmentMethod, MobilePrimaryStatus, SimType } from 'core/gateway/schema';
import type { PlanFragment } from 'core/operations/mobile/mobile.generated';

const NO_DATA = '0GB';

/** The status of an eSIM whose profile has not been installed on a device yet. */
export const AVAILABLE_FOR_INSTALLATION = 'AVAILABLE_FOR_INSTALLATION';

/** One of the customer's SIMs. Its amounts are strings that the gateway has already formatted. */
export class Plan {
  readonly id;
  readonly status;
  readonly friendlyName;
  readonly phoneNumber;
  readonly dataPlans;
  readonly usage;
  readonly fulfilmentMethod;
  readonly simType;
  readonly simStatus;

  constructor(
    { availableSim, ...record }: Partial<PlanFragment>,
    /** The position in the gateway's list. */
    readonly index = 0,
  ) {
    this.id = record.id ?? '';
    this.status = record.status?.primary;
    this.friendlyName = record.friendlyName ?? undefined;
    this.phoneNumber = record.phoneNumber ?? undefined;
    this.dataPlans = record.dataPlans;
    this.usage = record.usage;
    this.fulfilmentMethod = availableSim?.fulfilmentMethod;
    this.simType = availableSim?.type;
    this.simStatus = availableSim?.status;
  }

  get dataPlan() {
    return this.dataPlans?.[0];
  }

  get baseAllowance() {
    return this.dataPlan?.baseAllowance;
  }

  get totalAllowance() {
    return this.dataPlan?.totalAllowance || NO_DATA;
  }

  get remainingAllowance() {
    return this.usage?.data?.[0]?.remaining || NO_DATA;
  }

  get percentageRemaining() {
    return this.usage?.data?.[0]?.percentageRemaining ?? 0;
  }

  get isUnlimited() {
    return this.baseAllowance === 'Unlimited';
  }

  /** False if the gateway could not read how much data the SIM has. Null means that it has none. */
  get isDataKnown() {
    const { dataPlans, usage } = this;
    const used = usage ? usage.data : usage;
    const amounts = [
      ...(dataPlans ?? []).map(({ totalAllowance }) => totalAllowance),
      ...(used ?? []).map(({ remaining }) => remaining),
    ];
    return this.isUnlimited || ![dataPlans, used, ...amounts].includes(undefined);
  }

  /** True if data can be rolled into this SIM, unless the gateway objects. */
  get canReceiveData() {
    return this.isActive && !this.isUnlimited;
  }

  get isActive() {
    return this.status === MobilePrimaryStatus.IsActive;
  }

  get isPreactive() {
    return this.status === MobilePrimaryStatus.IsPreactive;
  }

  get isRestricted() {
    return this.status === MobilePrimaryStatus.IsRestricted;
  }

  get isPendingCancel() {
    return this.status === MobilePrimaryStatus.IsPendingCancel;
  }

  get isESim() {
    return this.simType === SimType.ESim;
  }

  get isSeamless() {
    return this.fulfilmentMethod === ESimFulfilmentMethod.Seamless;
  }

  /** True for an eSIM that is ready to be installed. */
  get isSeamlessPreactive() {
    return this.isSeamless && this.isPreactive && this.simStatus === AVAILABLE_FOR_INSTALLATION;
  }
}
