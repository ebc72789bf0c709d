import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';

/** The page on which each purchase ends, with or without Ireland's "/ie" before it. */
const confirmations = [
  ['/lumira/buy/confirmation', 'lumira'],
  ['/tv/tallis/buy/confirmation', 'tallis'],
  ['/shop/mobile/checkout/confirmation', 'mobile'],
] as const;

/** What a customer who has come to this address has just bought. */
export function checkURLForPurchase(address: string) {
  const path = getUrlOrUndefinedFromString(address)?.pathname.replace(/^\/ie(?=\/)|\/$/g, '');
  return confirmations.find(([confirmation]) => confirmation === path)?.[1];
}
