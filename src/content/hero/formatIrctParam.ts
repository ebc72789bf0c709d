import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';

/** The "irct" parameter tells the site which promotion was followed; this adds from which screen. */
export function formatIrctParam(url: string | undefined, screen: string) {
  if (!url) return null;
  const address = getUrlOrUndefinedFromString(url);
  if (!address) return url;

  const promotion = address.searchParams.get('irct');
  if (promotion) address.searchParams.set('irct', `${screen}-${promotion}`);
  return address.toString();
}
