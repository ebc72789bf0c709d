/** A host stands for itself and for all beneath it. */
export const hostMatchesHostname = (entry: string, hostname: string) =>
  hostname === entry || hostname.endsWith(`.${entry}`);

/** "/shop/*" stands for every path that begins with "/shop", even for "/shopping". */
export const pathMatchesPathname = (entry: string, pathname: string) =>
  pathname === entry || (entry.endsWith('/*') && pathname.startsWith(entry.replace('/*', '')));
