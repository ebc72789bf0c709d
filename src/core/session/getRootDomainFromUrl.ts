/** Suffixes such as ".co.uk", under which anyone can register a name. */
const publicSuffix = /\.(ac|co|com|edu|gov|ltd|me|net|nhs|org|plc|sch)\.[a-z]{2}$/;
const numericHost = /^[\d.]+$|:/;

/** The domain that all the operator's hosts share, or nothing for a machine of one's own. */
export function getRootDomainFromUrl(url: string): string | undefined {
  const { hostname } = new URL(url);
  const labels = hostname.split('.');
  if (labels.length < 2 || numericHost.test(hostname)) return undefined;
  return `.${labels.slice(publicSuffix.test(hostname) ? -3 : -2).join('.')}`;
}
