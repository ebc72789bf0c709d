export type Cookie = {
  name: string;
  value: string;
  /** Without one, only the very host of the address gets the cookie. */
  domain?: string;
  path?: string;
  version?: string;
  /** In ISO 8601. Without it the cookie ends with the app's run. */
  expires?: string;
  secure?: boolean;
};

/** The store that web views read. Only iOS keeps it apart from that of the app's own requests. */
export type WebViewCookies = {
  set(url: string, cookie: Cookie): Promise<void>;
  /** What a page at this address would be sent, by name. */
  read(url: string): Promise<Record<string, Cookie>>;
  clear(): Promise<void>;
  /** Writes the store to the disk. */
  flush(): Promise<void>;
};

/** The cookies that requests and web pages of the app share. */
export type Cookies = {
  set(url: string, cookie: Cookie): Promise<void>;
  /** Empties every store. */
  clear(): Promise<void>;
  webView: WebViewCookies;
};
