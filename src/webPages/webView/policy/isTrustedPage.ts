import { readAllowedHosts } from './readUrlPolicy';
import { isOnAllowedHost } from './validateUrl';

/** True for pages on the operator's allowed hosts, if their connection is encrypted. */
export const isTrustedPage = (address: string) =>
  isOnAllowedHost(address, readAllowedHosts()) && new URL(address).protocol === 'https:';
