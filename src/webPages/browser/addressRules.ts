/** True for the host itself and all of its subdomains. */
export const hostMatchesHostname = (entry: string, hostname: string) =>
  hostname === entry || hostname.endsWith(`.${entry}`);

/** "/shop/*" matches every path that begins with "/shop", even "/shopping". */
export const pathMatchesPathname = (entry: string, pathname: string) =>
  pathname === entry || (entry.endsWith('/*') && pathname.startsWith(entry.replace('/*', '')));
