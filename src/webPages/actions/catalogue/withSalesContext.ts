import { sessionContext } from 'core/store/sessionContexts';
import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';

/**
 * Adds the app's sales context to the address of a TV catalogue page, so that the page uses the
 * app's basket. Returns all other addresses unchanged.
 */
export function withSalesContext(address: string) {
  const url = getUrlOrUndefinedFromString(address, 'https://relative.invalid');
  if (!url || !address.includes('/myorvo/tv')) return address;

  url.searchParams.set('c', sessionContext.vendra);
  return `${address.startsWith('https') ? url.origin : ''}${url.pathname}${url.search}`;
}
