import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { EventError } from 'helpers/events';
import { useState } from 'react';
import { redactAddress } from 'telemetry/redaction/redactAddress';
import { getAddress, type ImageSource } from './imageSource';

type Failure = { location: string; errorMessage: string };
type Load = { address: ReturnType<typeof getAddress>; outcome?: 'loaded' | 'failed' };

/** Tracks whether the current picture has loaded or failed. Resets if the source changes. */
export function useImageLoading(
  source: ImageSource | undefined,
  { location, errorMessage }: Failure,
) {
  const { emitEvent } = useDataLayer();
  const address = getAddress(source);
  const [load, setLoad] = useState<Load>({ address });
  if (load.address !== address) setLoad({ address });

  return {
    hasLoaded: load.outcome === 'loaded',
    hasFailed: !address || load.outcome === 'failed',
    onLoad: () => setLoad({ address, outcome: 'loaded' }),
    onError() {
      if (typeof address === 'string') {
        emitEvent(EventError.NETWORK_ERROR, location, {
          errorMessage,
          url: redactAddress(address),
        });
      }
      setLoad({ address, outcome: 'failed' });
    },
  };
}
