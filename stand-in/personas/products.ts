import type {
  CustomerPortfolioProduct,
  CustomerPortfolioProductTypeEnum,
  ProductContract,
} from 'core/gateway/schema';
import { inDays } from './dates';

/** A product as the gateway sends it, and the family by which it can be asked for. */
export type Holding = CustomerPortfolioProduct & { productType: CustomerPortfolioProductTypeEnum };

type Details = Partial<CustomerPortfolioProduct> & { price?: string };

const kindOf =
  (kind: Partial<CustomerPortfolioProduct> & Pick<Holding, 'productType'>) =>
  (reference: string, name: string, { price, ...details }: Details = {}): Holding => ({
    reference,
    suid: reference,
    name,
    billName: name,
    status: 'ACTIVE',
    category: kind.productType,
    offerTimeline: [],
    subcopies: price ? [{ text: `${price} a month` }] : [],
    ...kind,
    ...details,
  });

export const satelliteTv = kindOf({ productType: 'TV', type: 'TV' });
export const satelliteBox = kindOf({
  productType: 'TV',
  type: 'TV_HW',
  featuredCategory: 'ORVOBRIO',
});
export const streamingTv = kindOf({ productType: 'ZELT', type: 'ZELT' });
export const smartTvSet = kindOf({
  productType: 'ZELT',
  type: 'ZELT_HW',
  featuredCategory: 'LUMIRA',
});
export const puck = kindOf({ productType: 'ZELT', type: 'ZELT_HW', featuredCategory: 'TALLIS' });
export const partnerApp = kindOf({
  productType: 'AMP',
  type: 'AMP',
  thirdPartyActivationStatus: 'ACTIVATED',
});
export const broadband = kindOf({
  productType: 'BROADBAND',
  type: 'BROADBAND',
  featuredCategory: 'BROADBAND',
});
export const broadbandAddon = kindOf({ productType: 'BROADBAND', type: 'BB_ENH' });
export const broadbandDevice = kindOf({ productType: 'BROADBAND', type: 'BB_HW' });
export const talk = kindOf({
  productType: 'TALK',
  type: 'ORVOTALKCPS',
  featuredCategory: 'TALK',
});
export const mobile = kindOf({
  productType: 'MOBILE',
  type: 'MOBILE',
  featuredCategory: 'MOBILE',
});
export const smartHomeDevice = kindOf({ productType: 'SMART_HOME', type: 'STECH_HW' });
export const smartHomePlan = kindOf({ productType: 'SMART_HOME', type: 'STECH_SUB' });

/** How far a fixed contract has run. */
export const contract = (months: number, daysLeft: number): ProductContract => ({
  type: 'FIXED',
  duration: `P${months}M`,
  remainingDuration: `P${Math.ceil(daysLeft / 30)}M`,
  endDate: inDays(daysLeft),
});

export const rolling: ProductContract = { type: 'ROLLING', duration: 'P1M' };

/** A discount for one year. */
export const yearlyOffer = (amount: number, daysLeft: number) => [
  { amount, startDate: inDays(daysLeft - 365), endDate: inDays(daysLeft) },
];

const megabits = 1000;

/** What the line does at its slowest and at its fastest, in megabits per second. */
export const speeds = (download: [number, number], upload: [number, number]) => ({
  normallyAvailableDownloadSpeedLower: download[0] * megabits,
  normallyAvailableDownloadSpeedUpper: download[1] * megabits,
  normallyAvailableUploadSpeedLower: upload[0] * megabits,
  normallyAvailableUploadSpeedUpper: upload[1] * megabits,
  minimumGuaranteedDownloadSpeed: (download[0] / 2) * megabits,
});
