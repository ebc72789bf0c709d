/** Public suffixes such as ".co.uk", under which anyone can register a domain. */
const publicSuffix = /\.(ac|co|com|edu|gov|ltd|me|net|nhs|org|plc|sch)\.[a-z]{2}$/;
const numericHost = /^[\d.]+$|:/;

/**
 * Returns the domain that all of the operator's hosts share, or undefined for an IP address or
 * localhost.
 */
export function getRootDomainFromUrl(url: string): string | undefined {
  const { hostname } = new URL(url);
  const labels = hostname.split('.');
  if (labels.length < 2 || numericHost.test(hostname)) return undefined;
  return `.${labels.slice(publicSuffix.test(hostname) ? -3 : -2).join('.')}`;
}
