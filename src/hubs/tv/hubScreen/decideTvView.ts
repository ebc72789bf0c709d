import type { CustomerPortfolioProduct } from 'core/gateway/schema';
import { ProductCardState } from 'core/products/cardStates';

export type TvCustomer = {
  hasTv: boolean;
  /** True if the customer has TV over the internet. */
  hasZelt: boolean;
  hasActiveBox: boolean;
  isBasePackActive: boolean;
  mayAccessTv: boolean;
};

export type Facts = {
  isConnected: boolean;
  isLoading: boolean;
  isError: boolean;
  /** Undefined until the profile and the permissions have loaded. */
  customer?: TvCustomer;
  hasLinks: boolean;
  isProspectNative: boolean;
  isNativeJourneyEnabled: boolean;
};

const isProspect = ({ hasTv, hasZelt, mayAccessTv }: TvCustomer) =>
  !(hasTv || hasZelt) || !mayAccessTv;

/**
 * Returns the view for this customer, even if the tab's content page has not loaded yet. The first
 * rule that holds wins.
 */
export function decideCustomerView(customer: TvCustomer, now: Facts) {
  if (isProspect(customer)) return now.isProspectNative ? 'nativeProspect' : 'webProspect';
  if (!customer.hasZelt && !customer.hasActiveBox) return 'standard';
  return now.isNativeJourneyEnabled && customer.isBasePackActive ? 'nativeVendra' : 'webVendra';
}

/** Returns the view to show now. The first rule that holds wins. */
export function decideTvView(now: Facts) {
  if (!now.isConnected && (now.isLoading || now.isError)) return 'offline';
  if (!now.customer) return now.isLoading ? 'loading' : 'error';
  if (!now.hasLinks) return now.isLoading ? 'loadingPage' : 'error';
  return decideCustomerView(now.customer, now);
}

const activeStates: unknown[] = [
  ProductCardState.ACTIVE,
  ProductCardState.PREACTIVE,
  ProductCardState.PENDING_CANCEL,
];

type Held = Pick<CustomerPortfolioProduct, 'featuredCategory' | 'status'>;

export const holdsActiveBox = (products?: readonly (Held | null)[] | null) =>
  !!products?.some((it) => it?.featuredCategory === 'ORVOBRIO' && activeStates.includes(it.status));
