import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';

/** Sets the first two parts of "irct", which tell the website the app and section of the link. */
export function updateIrctParamInUrl(url: string, section = '') {
  const parsedUrl = getUrlOrUndefinedFromString(url);
  const parts = parsedUrl?.searchParams.get('irct')?.split('--');
  if (!parsedUrl || !parts) return url;

  parsedUrl.searchParams.set('irct', ['kova', section, ...parts.slice(2)].join('--'));
  return parsedUrl.toString();
}
