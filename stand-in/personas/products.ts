import type {
  CustomerPortfolioProduct,
  CustomerPortfolioProductTypeEnum,
  ProductContract,
} from 'core/gateway/schema';
import { inDays } from './dates';

/** A product as the gateway sends it, with the type that queries can filter by. */
export type Holding = CustomerPortfolioProduct & { productType: CustomerPortfolioProductTypeEnum };

type Details = Partial<CustomerPortfolioProduct> & { price?: string };

const kindOf =
  (
    productType: CustomerPortfolioProductTypeEnum,
    type: string,
    featuredCategory?: CustomerPortfolioProduct['featuredCategory'],
  ) =>
  (reference: string, name: string, { price, ...details }: Details = {}): Holding => ({
    productType,
    type,
    featuredCategory,
    category: productType,
    reference,
    suid: reference,
    name,
    billName: name,
    status: 'ACTIVE',
    offerTimeline: [],
    subcopies: price ? [{ text: `${price} a month` }] : [],
    ...details,
  });

export const satelliteTv = kindOf('TV', 'TV');
export const satelliteBox = kindOf('TV', 'TV_HW', 'ORVOBRIO');
export const olderBox = kindOf('TV', 'TV_HW');
export const streamingTv = kindOf('ZELT', 'ZELT');
export const smartTvSet = kindOf('ZELT', 'ZELT_HW', 'LUMIRA');
export const puck = kindOf('ZELT', 'ZELT_HW', 'TALLIS');
export const partnerApp = kindOf('AMP', 'AMP');
export const broadband = kindOf('BROADBAND', 'BROADBAND', 'BROADBAND');
export const broadbandAddon = kindOf('BROADBAND', 'BB_ENH');
export const broadbandDevice = kindOf('BROADBAND', 'BB_HW');
export const talk = kindOf('TALK', 'ORVOTALKCPS', 'TALK');
/** Call screening is part of a talk plan, and has no price of its own. */
export const callScreening = () =>
  kindOf('TALK', 'CALLING_FEATURE')('LR_VOIP_TALKBASTEL_GBR', 'Call screening');
export const mobile = kindOf('MOBILE', 'MOBILE', 'MOBILE');
export const smartHomeDevice = kindOf('SMART_HOME', 'STECH_HW');
export const smartHomePlan = kindOf('SMART_HOME', 'STECH_SUB');

/** A contract with a minimum term of this many months, of which `daysLeft` days remain. */
export const contract = (months: number, daysLeft: number): ProductContract => ({
  type: 'FIXED',
  duration: `P${months}M`,
  remainingDuration: `P${Math.ceil(daysLeft / 30)}M`,
  endDate: inDays(daysLeft),
});

export const rolling: ProductContract = { type: 'ROLLING', duration: 'P1M' };

/** A discount that lasts one year. */
export const yearlyOffer = (amount: number, daysLeft: number) => [
  { amount, startDate: inDays(daysLeft - 365), endDate: inDays(daysLeft) },
];

const megabits = 1000;

/** The lowest and highest speed of the line in each direction, in megabits per second. */
export const speeds = (download: [number, number], upload: [number, number]) => ({
  normallyAvailableDownloadSpeedLower: download[0] * megabits,
  normallyAvailableDownloadSpeedUpper: download[1] * megabits,
  normallyAvailableUploadSpeedLower: upload[0] * megabits,
  normallyAvailableUploadSpeedUpper: upload[1] * megabits,
  minimumGuaranteedDownloadSpeed: (download[0] / 2) * megabits,
  minimumGuaranteedDownloadSyncSpeed: (download[0] / 2) * megabits,
  minimumAccessLineSpeed: (download[0] / 2) * megabits,
  advertisedDownloadSpeed: download[1] * megabits,
  lowerEstimatedAccessLineSpeed: download[0] * megabits,
  upperEstimatedAccessLineSpeed: download[1] * megabits,
  minimumDownloadSpeed: download[0] * megabits,
  maximumDownloadSpeed: download[1] * megabits,
  minimumUploadSpeed: upload[0] * megabits,
  maximumUploadSpeed: upload[1] * megabits,
});
