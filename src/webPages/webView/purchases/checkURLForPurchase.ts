import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';

/** The confirmation page of each purchase. In Ireland, the path has "/ie" in front. */
const confirmations = [
  ['/lumira/buy/confirmation', 'lumira'],
  ['/tv/tallis/buy/confirmation', 'tallis'],
  ['/shop/mobile/checkout/confirmation', 'mobile'],
] as const;

/** Returns what the customer has just bought, if this is the address of a confirmation page. */
export function checkURLForPurchase(address: string) {
  const path = getUrlOrUndefinedFromString(address)?.pathname.replace(/^\/ie(?=\/)|\/$/g, '');
  return confirmations.find(([confirmation]) => confirmation === path)?.[1];
}
