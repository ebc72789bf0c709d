import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';

/**
 * Replaces the first two parts of the "irct" parameter. They tell the website which app and section
 * the customer came from.
 */
export function updateIrctParamInUrl(url: string, section = '') {
  const parsedUrl = getUrlOrUndefinedFromString(url);
  const parts = parsedUrl?.searchParams.get('irct')?.split('--');
  if (!parsedUrl || !parts) return url;

  parsedUrl.searchParams.set('irct', ['kova', section, ...parts.slice(2)].join('--'));
  return parsedUrl.toString();
}
