import { getAdobeMc } from 'core/visitor';
import { noop } from 'helpers/values';
import { within } from 'helpers/within';
import { useEffect, useState } from 'react';

const PATIENCE = 2000;

async function appendVisitor(address: string) {
  const url = new URL(address);
  const visitor = await within(PATIENCE, getAdobeMc()).catch(noop);
  // Never the raw text: the frame's own parser may find another host in it than the one checked.
  if (!visitor || !url.host) return url.href;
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
