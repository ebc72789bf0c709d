import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';

/** Parses a page's address. Editors may enter only its path. */
const read = (url: string) =>
  getUrlOrUndefinedFromString(url.startsWith('/') ? `https://site.invalid${url}` : url);

/**
 * Returns the address of a page below the given one. The path may come from outside, and the page
 * receives the customer's cookies. So a path that would lead to any other page is ignored.
 */
export function appendPath(pageUrl: string, urlPath: unknown) {
  // Placeholders are filled in later. An empty one could join two dots into "..".
  if (typeof urlPath !== 'string' || !urlPath.startsWith('/') || urlPath.includes('%%')) {
    return pageUrl;
  }
  const page = read(pageUrl);
  const wanted = read(pageUrl + urlPath);
  if (!page || !wanted) return pageUrl;

  const folder = page.pathname.replace(/\/?$/, '/');
  return `${wanted.pathname}/`.startsWith(folder) ? pageUrl + urlPath : pageUrl;
}
