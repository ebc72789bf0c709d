import { noop } from 'helpers/values';
import { cookies } from 'platform/cookies';
import { useEffect, useState } from 'react';
import { OrvoWebViewDebugBar } from './OrvoWebViewDebugBar';

/** Shows the debug bar with the page's stored cookies. */
export function DebugDetails({ uri }: { uri: string }) {
  const [debugCookies, setDebugCookies] = useState('{}');
  useEffect(() => {
    cookies.webView.read(uri).then((held) => setDebugCookies(JSON.stringify(held, null, 2)), noop);
  }, [uri]);
  return <OrvoWebViewDebugBar url={uri} cookies={debugCookies} />;
}
