import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';

/** The first two parts of "irct" tell the site where a promotion was followed: app and section. */
export function updateIrctParamInUrl(url: string, section = '') {
  const address = getUrlOrUndefinedFromString(url);
  const parts = address?.searchParams.get('irct')?.split('--');
  if (!address || !parts) return url;

  address.searchParams.set('irct', ['kova', section, ...parts.slice(2)].join('--'));
  return address.toString();
}
