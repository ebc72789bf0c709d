import { getAdobeMc } from 'core/visitor';
import { within } from 'helpers/within';
import { useEffect, useState } from 'react';

const PATIENCE = 2000;

async function appendVisitor(address: string) {
  const url = new URL(address);
  const visitor = await within(PATIENCE, getAdobeMc());
  if (!visitor || !url.host) return address;
  // Written by hand: the parser would encode the page's own parameters anew.
  url.search += `${url.search && '&'}adobe_mc=${visitor}`;
  return url.href;
}

/** The address with which the page carries on the app's visit. Empty until it is known. */
export function useVisitorAddress(address: string) {
  const [known, setKnown] = useState({ address, uri: '' });

  useEffect(() => {
    let isCurrent = true;
    appendVisitor(address)
      .catch(() => address)
      .then((uri) => isCurrent && setKnown({ address, uri }));
    return () => {
      isCurrent = false;
    };
  }, [address]);

  return known.address === address ? known.uri : '';
}
