import { getAdobeMc } from 'core/dataLayer/visitor';
import { noop } from 'helpers/values';
import { within } from 'helpers/within';
import { useEffect, useState } from 'react';

const TIMEOUT = 2000;

async function appendVisitor(address: string) {
  const url = new URL(address);
  const visitor = await within(TIMEOUT, getAdobeMc()).catch(noop);
  // Return the parsed address instead of the original text, in which the web view might read a
  // different host than the one that was checked.
  if (!visitor || !url.host) return url.href;
  // Appended as text, because `searchParams` would re-encode the page's own parameters.
  url.search += `${url.search && '&'}adobe_mc=${visitor}`;
  return url.href;
}

/**
 * Adds the id of the analytics visitor to an address, so that the page continues the app's visit.
 * Returns an empty string until the address is ready.
 */
export function useVisitorAddress(address: string) {
  const [result, setResult] = useState({ address, uri: '' });

  useEffect(() => {
    let isCurrent = true;
    appendVisitor(address)
      .catch(() => address)
      .then((uri) => isCurrent && setResult({ address, uri }));
    return () => {
      isCurrent = false;
    };
  }, [address]);

  return result.address === address ? result.uri : '';
}
