import * as Gateway from 'core/gateway/schema';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { isValid } from 'date-fns/isValid';
import { subMonths } from 'date-fns/subMonths';
import { formatDate, readDay } from 'helpers/format';
import { readDuration } from 'helpers/getDurationInMonths';
import { PACKAGE_PLAYBACK_THRESHOLD } from './timings';

// Do not use `toLocaleDateString`: on phones, each call takes milliseconds.
const describeDay = (day: Date) => (isValid(day) ? formatDate(day, 'd MMMM yyyy') : undefined);

export class ProductContract {
  static readonly ROLLING_CONTRACT = 'onRollingContract';
  static readonly IN_CONTRACT = 'inContract';
  static readonly IN_RENEWAL_WINDOW = 'withinRenewalWindow';

  readonly contract;
  readonly endDate;
  readonly duration;
  readonly startDate;

  constructor(contract: Gateway.ProductContract) {
    this.contract = contract;
    // The day in UTC, also if the contract ends at midnight in the UK.
    this.endDate = readDay(contract.endDate?.slice(0, 10));
    this.duration = contract.duration ?? '';
    this.startDate = subMonths(this.endDate, this.monthsInContract);
  }

  get monthsInContract(): number {
    const { years, months } = readDuration(this.duration);
    return years * 12 + months;
  }

  get contractStartDate() {
    return describeDay(this.startDate);
  }

  get contractEndDate() {
    return describeDay(this.endDate);
  }

  /** NaN if the contract has no end date. */
  get percentCompleted() {
    const start = this.startDate.getTime();
    const share = (Date.now() - start) / (this.endDate.getTime() - start);
    return Math.min(100, Math.max(0, Math.floor(share * 100)));
  }

  get isRollingContract() {
    return this.contract.type === Gateway.ProductContractType.Rolling;
  }

  /** Whole days, negative after the end of the contract. */
  get daysRemaining() {
    return differenceInCalendarDays(this.endDate, new Date());
  }

  get isWithinRenewalWindow() {
    return this.daysRemaining < PACKAGE_PLAYBACK_THRESHOLD;
  }

  get canRenew() {
    return this.isRollingContract || this.isWithinRenewalWindow;
  }

  get contractStatus() {
    if (this.isRollingContract) return ProductContract.ROLLING_CONTRACT;
    return this.isWithinRenewalWindow
      ? ProductContract.IN_RENEWAL_WINDOW
      : ProductContract.IN_CONTRACT;
  }
}
