import { readAllowedHosts } from './readUrlPolicy';
import { isOnAllowedHost } from './validateUrl';

/** One of the operator's pages, which nobody on the way can read. Only these get the cookies. */
export const isTrustedPage = (address: string) =>
  isOnAllowedHost(address, readAllowedHosts()) && new URL(address).protocol === 'https:';
