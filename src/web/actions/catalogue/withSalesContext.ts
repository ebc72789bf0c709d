import { sessionContext } from 'core/salesSession/sessionContexts';
import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';

/**
 * Adds the app's sales context to a page of the TV catalogue, which selects the basket. Returns
 * other addresses unchanged.
 */
export function withSalesContext(address: string) {
  const url = getUrlOrUndefinedFromString(address, 'https://relative.invalid');
  if (!url || !address.includes('/myorvo/tv')) return address;

  url.searchParams.set('c', sessionContext.vendra);
  return `${address.startsWith('https') ? url.origin : ''}${url.pathname}${url.search}`;
}
