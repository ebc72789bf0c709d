import type { CustomerPortfolioProduct } from 'core/gateway/schema';
import { BaseCollection } from 'helpers/BaseCollection';
import { isNotEmpty } from 'helpers/values';
import { BroadbandTechnologyTypes, fttcProducts, sogeaProducts } from './broadbandTechnology';
import { findHeld, findUsed } from './findHeld';
import { Product } from './Product';

const separator = '|';
const notHeld: readonly string[] = ['LOST', 'NOT_OWNED', 'CEASED'];

type Trait = {
  [Name in keyof Product]: Product[Name] extends boolean ? Name : never;
}[keyof Product];

const hasTraits =
  (...traits: Trait[]) =>
  (product: Product) =>
    traits.every((trait) => product[trait]);

export class ProductsCollection extends BaseCollection<CustomerPortfolioProduct, Product> {
  constructor(products: readonly (CustomerPortfolioProduct | null)[] | null | undefined) {
    super(Product, products);
  }

  get holdings() {
    return this.models
      .filter(({ status }) => status && !notHeld.includes(status))
      .map(({ reference }) => reference)
      .join(separator);
  }

  get status() {
    return this.models
      .filter(({ status, isCeased }) => status && !isCeased)
      .map(({ reference, status }) => `${reference}=${status}`)
      .join(separator);
  }

  /** The plan that the customer uses, or the one on order if they have no other. */
  get talk() {
    const plans = this.models.filter(hasTraits('isTalk'));
    return findUsed(plans)[0] ?? plans.find(hasTraits('isPreactive'));
  }

  get lumira() {
    return this.models.find(hasTraits('isLumira', 'isActiveOrPreactive'));
  }

  get tallis() {
    return this.models.find(hasTraits('isTallis', 'isActiveOrPreactive'));
  }

  get orvoBrio() {
    return this.models.find(hasTraits('isOrvoBrio', 'isActiveOrPreactive'));
  }

  /** False while the pack is restricted. The website then explains what the customer can do. */
  get isBasePackActive() {
    return this.models.some(({ isBasePack, status }) => isBasePack && status === 'ACTIVE');
  }

  // Hubs and pods.

  private get hubs() {
    return findHeld(this.models.filter(hasTraits('isHub')));
  }

  get isHubNovaActiveOrPreactive() {
    return this.hubs.some(hasTraits('isHubNova'));
  }

  get hasInactiveHubNova() {
    return this.models.some(hasTraits('isHubNova', 'isInactive'));
  }

  get hasHubNova() {
    return this.models.some(hasTraits('isHubNova'));
  }

  get hasActiveZtr40() {
    return this.hubs.some(hasTraits('isZtr40'));
  }

  get hasActiveUkZtr40() {
    return this.hubs.some(hasTraits('isUkZtr40'));
  }

  get hasCorvaneHub() {
    return this.models.some(hasTraits('isCorvaneHub'));
  }

  /** True if a new hub replaces an earlier one, which can stay active until the new hub is connected. */
  get isExistingRDKCustomer() {
    const held = this.hubs.filter(hasTraits('isCorvaneHub'));
    return held.length > 1 || this.models.some(hasTraits('isCorvaneHub', 'isInactive'));
  }

  get activeHub() {
    return this.hubs[0];
  }

  get hasOldHubAwaitingReturn() {
    return this.models.some(hasTraits('isHub', 'isAwaitingReturn'));
  }

  get corvExtenders() {
    return this.models.filter(hasTraits('isCorvaneExtender', 'isActiveOrPreactive'));
  }

  // Broadband.

  /** The line that the customer uses, or the one on order if they have no other. */
  get broadband() {
    return this.activeBroadband ?? this.orderedBroadband;
  }

  /** The line that the customer uses. */
  get activeBroadband() {
    return findUsed(this.models.filter(hasTraits('isBroadband')))[0];
  }

  get orderedBroadband() {
    return this.models.find(hasTraits('isBroadband', 'isPreactive'));
  }

  get broadbandAddons() {
    return findUsed(this.models.filter(hasTraits('isBroadbandAddon')));
  }

  get hasBroadbandAddons() {
    return isNotEmpty(this.broadbandAddons);
  }

  get wifiPack() {
    return this.models.find(hasTraits('isWifiPack', 'isActiveOrPreactive'));
  }

  get isWifiPackActive() {
    return Boolean(this.wifiPack);
  }

  /**
   * The technology of the line that a new hub is for: the one on order, even if the customer still
   * uses another one. Undefined if the customer has no broadband.
   */
  get broadbandTechnologyType() {
    const { reference, isFTTP } = this.orderedBroadband ?? this.broadband ?? {};
    if (!reference) return undefined;
    if (sogeaProducts.includes(reference)) return BroadbandTechnologyTypes.SOGEA;
    if (isFTTP && this.activeBroadband?.isFTTP) return BroadbandTechnologyTypes.FTTP;
    if (fttcProducts.includes(reference)) return BroadbandTechnologyTypes.FTTC;
    return BroadbandTechnologyTypes.NOT_RECOGNISED;
  }

  get isBroadbandTypeKnown() {
    return this.broadbandTechnologyType !== BroadbandTechnologyTypes.NOT_RECOGNISED;
  }
}
