import type { CustomerPortfolio } from 'core/gateway/schema';
import { ProductsCollection } from 'core/products/ProductsCollection';

const services = ['tv', 'broadband', 'mobile', 'talk', 'zelt', 'smartHome'] as const;

type Service = (typeof services)[number];

/**
 * True if a part of the response is missing that says whether the customer has one of these
 * services. Their screens then offer a retry, because nobody must be sold what they have.
 */
export const isUnknown = (
  portfolio: CustomerPortfolio | null | undefined,
  held: readonly Service[] = services,
) =>
  portfolio !== null &&
  !held.some((service) => portfolio?.[service]) &&
  held.some((service) => portfolio?.[service] === undefined);

/**
 * The services and products that the customer has. A flag that is missing from the response stays
 * undefined, and so do the getters that depend on it, because "not known yet" is not "no".
 */
export class Portfolio {
  readonly tv;
  readonly broadband;
  readonly zelt;
  readonly mobile;
  readonly talk;
  readonly smartHome;
  readonly products;

  constructor(portfolio: CustomerPortfolio | null | undefined) {
    this.tv = portfolio?.tv;
    this.broadband = portfolio?.broadband;
    this.zelt = portfolio?.zelt;
    this.mobile = portfolio?.mobile;
    this.talk = portfolio?.talk;
    this.smartHome = portfolio?.smartHome;
    this.products = new ProductsCollection(portfolio?.products);
  }

  get productsString() {
    return services.map((service) => `${service}=${this[service] ?? ''}`).join('|');
  }

  get hasSmartHome() {
    return this.smartHome;
  }

  get bbt() {
    return this.broadband && this.talk;
  }

  get hasTriplePlay() {
    return this.broadband && this.tv;
  }

  get hasBroadbandOrTalk() {
    return this.broadband || this.talk;
  }

  get isMobileOnly() {
    return this.mobile && !(this.hasBroadbandOrTalk || this.zelt || this.tv || this.smartHome);
  }

  get hasNoProducts() {
    return !services.some((service) => this[service]);
  }
}
