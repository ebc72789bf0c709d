import type { Customer, Portfolio } from 'core/customer';
import type { PartiesCollection } from 'core/loyalty';
import { toBooleanString, type UserData } from './userData';

const asText = (flag: unknown) => String(flag ?? false);

/** Returns the attributes of the customer's analytics profile. */
export function prepareUserAnalyticsData(
  customer?: Customer,
  portfolio?: Portfolio,
  vip?: PartiesCollection,
) {
  const { lumira, tallis, holdings } = portfolio?.products ?? {};
  const set = lumira ?? tallis;
  const loyalty = vip?.first?.customerLoyalty;
  return {
    'user:product:zelt': asText(customer?.portfolio.zelt),
    'user:products:zelt:type': (lumira && 'LUMIRA') || (tallis && 'TALLIS') || 'NONE',
    'user:product:zelt:holdings': holdings,
    'user:product:zelt:status': set && `${set.reference}=${set.status}`,
    'user:product:broadband': asText(customer?.portfolio.broadband),
    'user:product:mobile': asText(customer?.portfolio.mobile),
    'user:product:tv': asText(customer?.portfolio.tv),
    'user:of:myorvo:app:association': customer?.isStaff ? 'ORVO_STAFF' : 'UNKNOWN',
    'primary:country': customer?.isROI ? 'ROI' : 'UK',
    'user:vip:eligible': asText(loyalty?.isEligible),
    'user:vip:tier': loyalty?.tierCode ?? undefined,
    'user:vip:registered': asText(loyalty?.isRegistered),
  };
}

/** Returns the customer's data for experience events. */
export const prepareUserData = (
  { portfolio, isStaff }: Customer,
  vip: PartiesCollection,
): UserData => ({
  vipStatus: vip.first?.customerLoyalty.tenure?.tier?.name ?? '',
  productHoldings: portfolio.products.map(({ device, reference, status }) => ({
    primaryProduct: toBooleanString(device?.isPrimary),
    sku: reference ?? '',
    status: status ?? '',
  })),
  userType: isStaff ? 'Staff' : 'Customer',
  portfolioServices: {
    broadband: toBooleanString(portfolio.broadband),
    mobile: toBooleanString(portfolio.mobile),
    zelt: toBooleanString(portfolio.zelt),
    tv: toBooleanString(portfolio.tv),
    talk: toBooleanString(portfolio.talk),
  },
});
