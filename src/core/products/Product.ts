import * as Gateway from 'core/gateway/schema';
import { isDefined } from 'helpers/values';
import { BroadbandProductExtra_AmplePod } from './broadbandEquipment';
import { ProductContract } from './ProductContract';
import { ConnectionTechnologyCodes, ProductCode } from './productCodes';
import {
  BASEPACK_SCIDS,
  LumiraProducts,
  OrvoBrioHardware,
  OrvoOwnedBroadbandRouterProducts,
  TallisProducts,
} from './productLists';

/** The hubs that the home Wi-Fi platform can manage. */
export const CorvRouterProducts = {
  Ztr40Uk: 'HUB_ZTR40',
  HubNova: 'HUB_NOVA',
  Ztr40Roi: 'HUB_ZTR40_ROI',
} as const;

const { Active, Ceased, PendingCancel, Preactive, Restricted } =
  Gateway.CustomerPortfolioStatusEnum;

export class Product {
  readonly reference;
  readonly status;
  readonly billName;
  readonly type;
  readonly colour;
  readonly isEarlyLife;
  readonly featuredCategory;
  readonly subStatus;
  readonly contract;
  readonly lineSpeeds;
  readonly connectionTechnology;
  readonly device;
  readonly serialNumber;

  constructor(item: Gateway.CustomerPortfolioProduct) {
    this.reference = item.reference;
    this.status = item.status;
    this.billName = item.billName;
    this.type = item.type;
    this.colour = item.device?.colour?.value;
    this.isEarlyLife = item.isEarlyLife;
    this.featuredCategory = item.featuredCategory;
    this.subStatus = item.subStatus;
    this.contract = item.contract ? new ProductContract(item.contract) : null;
    this.lineSpeeds = item.lineSpeeds;
    this.connectionTechnology = item.connectionTechnology;
    this.device = item.device;
    this.serialNumber = item.serialNumber;
  }

  // Kind of product.

  get isLumira() {
    return this.isOneOf(LumiraProducts);
  }

  get isTallis() {
    return this.isOneOf(TallisProducts);
  }

  get isOrvoBrio() {
    return this.isOneOf(OrvoBrioHardware);
  }

  get isBasePack() {
    return this.isOneOf(BASEPACK_SCIDS);
  }

  get isWifiPack() {
    return this.reference === ProductCode.ORVO_WIFI_PACK;
  }

  get isBroadband() {
    return this.type === Gateway.ProductPortfolioTypeEnum.Broadband;
  }

  get isBroadbandAddon() {
    return this.type === ProductCode.BB_ADDON || this.type === ProductCode.BOOST;
  }

  get isTalk() {
    return this.type === ProductCode.ORVO_TALK;
  }

  get isHub() {
    return this.isOneOf(OrvoOwnedBroadbandRouterProducts);
  }

  get isHubNova() {
    return this.reference === CorvRouterProducts.HubNova;
  }

  get isUkZtr40() {
    return this.reference === CorvRouterProducts.Ztr40Uk;
  }

  get isZtr40() {
    return this.isUkZtr40 || this.reference === CorvRouterProducts.Ztr40Roi;
  }

  get isCorvaneHub() {
    return this.isHubNova || this.isZtr40;
  }

  get isCorvaneExtender() {
    return this.isOneOf(Object.values(BroadbandProductExtra_AmplePod));
  }

  get isFTTP() {
    return Object.values<unknown>(ConnectionTechnologyCodes).includes(this.connectionTechnology);
  }

  // Status.

  /** True also while the product is restricted, for example because a bill is overdue. */
  get isActive() {
    return this.status === Active || this.status === Restricted;
  }

  /** True if the customer has ordered the product and cannot use it yet. */
  get isPreactive() {
    return this.status === Preactive;
  }

  get isActiveOrPreactive() {
    return this.isActive || this.isPreactive;
  }

  get isCeased() {
    return this.status === Ceased;
  }

  get isPendingCancel() {
    return this.status === PendingCancel;
  }

  get isInactive() {
    return this.isCeased || this.isPendingCancel;
  }

  get isAwaitingReturn() {
    return this.subStatus === Gateway.CustomerPortfolioProductSubStatus.AwaitingReturn;
  }

  // Line speeds, rounded down to megabits per second.

  get minUploadSpeed() {
    return this.formatLineSpeed(this.lineSpeeds?.normallyAvailableUploadSpeedLower);
  }

  get maxUploadSpeed() {
    return this.formatLineSpeed(this.lineSpeeds?.normallyAvailableUploadSpeedUpper);
  }

  get minDownloadSpeed() {
    return this.formatLineSpeed(this.lineSpeeds?.normallyAvailableDownloadSpeedLower);
  }

  get maxDownloadSpeed() {
    return this.formatLineSpeed(this.lineSpeeds?.normallyAvailableDownloadSpeedUpper);
  }

  get minGuaranteedDownloadSpeed() {
    return this.formatLineSpeed(this.lineSpeeds?.minimumGuaranteedDownloadSpeed);
  }

  get hasUploadSpeedRange() {
    return isRange(this.minUploadSpeed, this.maxUploadSpeed);
  }

  get hasDownloadSpeedRange() {
    return isRange(this.minDownloadSpeed, this.maxDownloadSpeed);
  }

  formatLineSpeed(kilobits: unknown) {
    return typeof kilobits === 'number' ? Math.floor(kilobits / 1000) : null;
  }

  private isOneOf(codes: readonly string[]) {
    return codes.includes(String(this.reference));
  }
}

const isRange = (min: number | null, max: number | null) =>
  isDefined(min) && isDefined(max) && max > 0;
