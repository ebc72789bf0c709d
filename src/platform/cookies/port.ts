export type Cookie = {
  name: string;
  value: string;
  /** Without one, only the very host of the address gets the cookie. */
  domain?: string;
  path?: string;
  version?: string;
  secure?: boolean;
};

/** The cookies that requests and web pages of the app share. */
export type Cookies = {
  set(url: string, cookie: Cookie): Promise<void>;
  clear(): Promise<void>;
};
