import { readAllowedHosts } from './readUrlPolicy';
import { isOnAllowedHost } from './validateUrl';

/** A page that the operator allows, and which nobody on the way can read. */
export const isTrustedPage = (address: string) =>
  isOnAllowedHost(address, readAllowedHosts()) && new URL(address).protocol === 'https:';
