import { MobileDevicePrimaryStatus } from 'core/gateway/schema';
import type { DevicesFragment, HandsetsFragment } from 'core/operations/mobile/mobile.generated';

/** A phone that the customer has on a contract. */
export class Handset {
  readonly id;
  readonly manufacturer;
  readonly model;
  readonly status;
  readonly swapEligible;

  constructor(
    device: DevicesFragment & Partial<Pick<HandsetsFragment, 'swapEligible'>>,
    /** The position among all devices, including ceased ones. The website's URLs contain it. */
    readonly index = 0,
  ) {
    this.id = device.id ?? '';
    this.manufacturer = device.characteristics?.manufacturer ?? '';
    this.model = device.characteristics?.model ?? '';
    this.status = device.status?.primary;
    this.swapEligible = device.swapEligible;
  }

  get isActive() {
    return this.status === MobileDevicePrimaryStatus.IsActive;
  }

  get isPreactive() {
    return this.status === MobileDevicePrimaryStatus.IsPreactive;
  }

  get isVisible() {
    return this.id !== '' && (this.isActive || this.isPreactive);
  }

  get displayName() {
    return `${this.manufacturer} ${this.model}`;
  }
}

export const createHandsets = (
  devices: readonly DevicesFragment[],
  held: readonly HandsetsFragment[],
) =>
  devices
    .map((device, index) => {
      const match = held.find(({ portfolioProductId }) => portfolioProductId === device.id);
      return new Handset({ ...device, swapEligible: match?.swapEligible }, index);
    })
    .filter((handset) => handset.isVisible);
