import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { EventError } from 'helpers/events';
import { useState } from 'react';
import { getAddress, type ImageSource } from './imageSource';

type Failure = { location: string; errorMessage: string };

/** How far the current picture has come. A new source starts anew. */
export function useImageLoading(
  source: ImageSource | undefined,
  { location, errorMessage }: Failure,
) {
  const { emitEvent } = useDataLayer();
  const address = getAddress(source);
  const [last, setLast] = useState<{ address: typeof address; outcome: 'loaded' | 'failed' }>();
  const outcome = last?.address === address ? last?.outcome : undefined;

  return {
    hasLoaded: outcome === 'loaded',
    hasFailed: !address || outcome === 'failed',
    onLoad: () => setLast({ address, outcome: 'loaded' }),
    onError() {
      if (typeof address === 'string') {
        emitEvent(EventError.NETWORK_ERROR, location, { errorMessage, url: address });
      }
      setLast({ address, outcome: 'failed' });
    },
  };
}
