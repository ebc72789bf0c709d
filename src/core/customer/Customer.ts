import type * as Gateway from 'core/gateway/schema';
import { EN_GB, EN_IE, type Locale } from 'helpers/locales';
import { getFirstNonEmptyValue } from 'helpers/values';
import { BillingAccounts } from './BillingAccounts';
import { Portfolio } from './Portfolio';
import { findPrimary, findPrimaryAddress, getFullName, isInIreland } from './profile';

export class Customer {
  readonly firstName;
  readonly lastName;
  readonly addresses;
  readonly phoneNumbers;
  readonly emailAddresses;
  readonly contactEmail;
  readonly isStaff;
  readonly accounts;
  readonly portfolio;

  constructor(me: Gateway.Customer | null | undefined) {
    const details = me?.customerDetails;
    const personal = me?.personalDetails;
    this.firstName = getFirstNonEmptyValue(details?.firstName, personal?.firstName);
    this.lastName = details?.lastName;
    this.addresses = details?.addresses;
    this.phoneNumbers = details?.phoneNumbers;
    this.emailAddresses = details?.emailAddresses;
    this.contactEmail = personal?.contact?.email;
    this.isStaff = details?.customerType?.staff;
    this.accounts = new BillingAccounts(me?.billingAccount);
    this.portfolio = new Portfolio(me?.portfolio);
  }

  get primaryAddress() {
    return findPrimaryAddress(this.addresses);
  }

  get primaryPhoneNumber() {
    return findPrimary(this.phoneNumbers);
  }

  get contactDetails() {
    return {
      email: this.contactEmail,
      phone: this.primaryPhoneNumber?.number,
      address: this.primaryAddress,
    };
  }

  get fullName() {
    return getFullName(this);
  }

  get isROI() {
    return isInIreland(this.primaryAddress, this.accounts.first?.currency);
  }

  get isLocaleKnown() {
    return Boolean(this.primaryAddress?.countryCode || this.accounts.first?.currency);
  }

  get locale(): Locale {
    return this.isROI ? EN_IE : EN_GB;
  }
}
