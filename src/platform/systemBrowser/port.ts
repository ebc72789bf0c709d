/**
 * Passes an address to the operating system, which opens a page in the browser or a telephone
 * number in the dialler.
 */
export type OpenInBrowser = (url: string) => Promise<void>;
