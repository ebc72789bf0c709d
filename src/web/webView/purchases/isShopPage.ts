import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';

/** The parts of the site that sell, with or without Ireland's "/ie" before them. */
const shops = /^(\/ie)?\/(shop|lumira|tv|myorvo\/tv|broadband|protect)(\/|$)/;

export const isShopPage = (address: string) =>
  shops.test(getUrlOrUndefinedFromString(address)?.pathname ?? '');
