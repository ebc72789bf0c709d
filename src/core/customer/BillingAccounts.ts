import * as Gateway from 'core/gateway/schema';
import { BaseCollection } from 'helpers/BaseCollection';

export const PackageStatus = {
  AWAITING_ACTIVATION: 'AWAITING_ACTIVATION',
  ACTIVE: 'ACTIVE',
  CANCELLED: 'CANCELLED',
  UNKNOWN: 'UNKNOWN',
} as const;

export class InventoryDTVService {
  readonly status;

  constructor(tv: Gateway.InventoryDtvService | null | undefined) {
    this.status = tv?.status;
  }

  get isPreactive() {
    return this.status === PackageStatus.AWAITING_ACTIVATION;
  }
}

export class Inventory {
  readonly tv;

  constructor(inventory: Gateway.Inventory | null | undefined) {
    this.tv = new InventoryDTVService(inventory?.tv);
  }
}

export class BillingAccount {
  readonly type;
  readonly currency;
  readonly accountNumber;
  readonly status;
  readonly subStatus;
  readonly inventory;

  constructor(account: Gateway.BillingAccount) {
    this.type = account.type;
    this.currency = account.currency;
    this.accountNumber = account.accountNumber;
    this.status = account.status;
    this.subStatus = account.subStatus;
    this.inventory = new Inventory(account.inventory);
  }

  get restrictions(): Record<Gateway.AccountRestrictionType, boolean> {
    const isRestricted = this.status === Gateway.InventoryResourceStatus.Restricted;
    return {
      DEBT: isRestricted && this.subStatus === 'DEBT',
      LOST: isRestricted && this.subStatus === 'LOST',
      SPEND_LIMIT: isRestricted && this.subStatus === 'SPEND_LIMIT',
    };
  }
}

export class BillingAccounts extends BaseCollection<Gateway.BillingAccount, BillingAccount> {
  constructor(accounts: readonly Gateway.BillingAccount[] | null | undefined) {
    super(BillingAccount, accounts);
  }

  get triplePlay() {
    return this.findBy('type', Gateway.BillingAccountType.TriplePlay);
  }

  get zelt() {
    return this.findBy('type', Gateway.BillingAccountType.Zelt);
  }

  get mobile() {
    return this.findBy('type', Gateway.BillingAccountType.Mobile);
  }

  get smartHome() {
    return this.findBy('type', Gateway.BillingAccountType.SmartHome);
  }

  get isCurrencyEuro() {
    return this.first?.currency === Gateway.AccountCurrencyType.Eur;
  }
}
