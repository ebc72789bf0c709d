export type Cookie = {
  name: string;
  value: string;
  /** If this is missing, only the exact host of the address receives the cookie. */
  domain?: string;
  path?: string;
  version?: string;
  /** ISO 8601. If this is missing, the cookie is deleted when the app is closed. */
  expires?: string;
  secure?: boolean;
};

/**
 * The cookie store of web views. Only on iOS is it separate from the store for the app's own
 * requests.
 */
export type WebViewCookies = {
  set(url: string, cookie: Cookie): Promise<void>;
  /** Returns the cookies that a page at this address would receive, by name. */
  read(url: string): Promise<Record<string, Cookie>>;
  /** Deletes the cookies with this name that a page at this address would receive. */
  delete(url: string, name: string): Promise<void>;
  clear(): Promise<void>;
};

/** The cookies shared by the app's requests and its web pages. */
export type Cookies = {
  set(url: string, cookie: Cookie): Promise<void>;
  /** Empties all stores. */
  clear(): Promise<void>;
  webView: WebViewCookies;
};
