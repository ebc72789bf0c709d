import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';

/**
 * Adds the screen's name to the URL's "irct" parameter, which identifies the promotion to the
 * operator's site.
 */
export function formatIrctParam(url: string | undefined, screen: string) {
  if (!url) return null;
  const address = getUrlOrUndefinedFromString(url);
  if (!address) return url;

  const promotion = address.searchParams.get('irct');
  if (promotion) address.searchParams.set('irct', `${screen}-${promotion}`);
  return address.toString();
}
