import { KovaRemoteConfig, readScreenContent, type ScreenContent } from 'config/remote';
import { type PodRecord, useContentStackPod } from 'content/queries/usePod';
import { useHasElapsed } from 'core/loading/useHasElapsed';
import { useState } from 'react';
import { type BlockingKey, blockingScreens } from './blockingScreens';

/** Milliseconds. When the app is blocked, the content service may be unavailable too. */
const POD_TIMEOUT = 5000;

function readOperatorsContent(csKey: BlockingKey) {
  const { setting } = blockingScreens[csKey];
  return setting && readScreenContent(KovaRemoteConfig[setting]);
}

const fromPod = ({
  heading = '',
  subHeading = '',
  body = '',
  media,
}: PodRecord): ScreenContent => ({
  heading,
  subHeading,
  body,
  url: media?.asset_blurhash?.imageURL,
  ctas: [],
});

function fromFixedTexts(csKey: BlockingKey): ScreenContent {
  const { heading, subHeading, body } = blockingScreens[csKey].texts;
  return { heading, subHeading, body, ctas: [] };
}

/**
 * Returns the content of a blocking screen: from the remote setting, or else from the content
 * service, or else the default copy. The content does not change while the screen is open.
 */
export function useGetBlockingContent(csKey: BlockingKey) {
  const { data: pods, isSuccess, isPending, isFetching, isPaused } = useContentStackPod([csKey]);
  const hasTimedOut = useHasElapsed(POD_TIMEOUT);
  const [screenContent, setScreenContent] = useState(() => readOperatorsContent(csKey));

  // `isLoading` would be false at app start, because no query is sent until the cache is restored.
  const isAwaited = (isFetching || (isPending && !isPaused)) && !hasTimedOut;
  if (!screenContent && !isAwaited) {
    // A cached text that could not be refetched may be about an earlier maintenance.
    const isCurrent = isSuccess && !isFetching && !isPaused;
    const pod = isCurrent ? pods?.find(({ heading, body }) => heading || body) : undefined;
    setScreenContent(pod ? fromPod(pod) : fromFixedTexts(csKey));
  }
  return { screenContent };
}
