import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';

/** Parses a page's URL. Editors can leave out the host, so a placeholder host is added. */
const read = (url: string) =>
  getUrlOrUndefinedFromString(url.startsWith('/') ? `https://site.invalid${url}` : url);

/**
 * Appends a path to a page's URL. Ignores a path that leads outside that page's folder. The path
 * may come from outside the app, and the page that it opens receives the customer's cookies.
 */
export function appendPath(pageUrl: string, urlPath: unknown) {
  // Rejects a path with placeholders. They are filled in later, and an empty value could join two
  // dots into "..".
  if (typeof urlPath !== 'string' || !urlPath.startsWith('/') || urlPath.includes('%%')) {
    return pageUrl;
  }
  const page = read(pageUrl);
  const wanted = read(pageUrl + urlPath);
  if (!page || !wanted) return pageUrl;

  const folder = page.pathname.replace(/\/?$/, '/');
  return `${wanted.pathname}/`.startsWith(folder) ? pageUrl + urlPath : pageUrl;
}
