import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';

/** Editors may name a page by its path alone. */
const read = (url: string) =>
  getUrlOrUndefinedFromString(url.startsWith('/') ? `https://site.invalid${url}` : url);

/**
 * A page beneath the given one. The path may come from outside, and the page gets the customer's
 * cookies: one that would lead anywhere else is left out.
 */
export function appendPath(pageUrl: string, urlPath: unknown) {
  // A placeholder is filled later, and could then join two points.
  if (typeof urlPath !== 'string' || !urlPath.startsWith('/') || urlPath.includes('%%')) {
    return pageUrl;
  }
  const page = read(pageUrl);
  const wanted = read(pageUrl + urlPath);
  if (!page || !wanted) return pageUrl;

  const folder = page.pathname.replace(/\/?$/, '/');
  return `${wanted.pathname}/`.startsWith(folder) ? pageUrl + urlPath : pageUrl;
}
