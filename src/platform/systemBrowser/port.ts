/** Hands an address to the system: a page to the browser, a telephone number to the dialler. */
export type OpenInBrowser = (url: string) => Promise<void>;
