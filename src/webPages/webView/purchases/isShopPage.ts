import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';

/** The sections of the site that sell products. In Ireland, the path has "/ie" in front. */
const shops = /^(\/ie)?\/(shop|lumira|tv|myorvo\/tv|broadband|protect)(\/|$)/;

export const isShopPage = (address: string) =>
  shops.test(getUrlOrUndefinedFromString(address)?.pathname ?? '');
