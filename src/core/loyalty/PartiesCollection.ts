import type * as Gateway from 'core/gateway/schema';
import { BaseCollection } from 'helpers/BaseCollection';

export class CustomerLoyalty {
  readonly eTag;
  readonly eligibility;
  readonly tenure;
  readonly registered;

  constructor(loyalty: Gateway.CustomerLoyalty | null | undefined) {
    this.eTag = loyalty?.eTag;
    this.eligibility = loyalty?.eligibility;
    this.tenure = loyalty?.tenure;
    this.registered = loyalty?.registered;
  }

  get tierCode() {
    return this.tenure?.tier?.code;
  }

  get isRegistered() {
    return this.registered?.status;
  }

  /** True if the customer sees the rewards. A member without a tier does not. */
  get hasRewards() {
    return !!this.isRegistered && !!this.tierCode;
  }

  /** True if the customer may join the loyalty programme. */
  get isEligible() {
    return this.eligibility?.register?.eligible;
  }

  /** True if the customer may claim rewards. */
  get isRedeemEligible() {
    return this.eligibility?.redeem?.eligible;
  }
}

export class PartiesType {
  readonly customerLoyalty;

  constructor(party: Gateway.Party) {
    this.customerLoyalty = new CustomerLoyalty(party.customerLoyalty);
  }
}

export class PartiesCollection extends BaseCollection<Gateway.Party, PartiesType> {
  constructor(parties?: readonly Gateway.Party[] | null) {
    super(PartiesType, parties);
  }
}
