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
  const { data: pods, isLoading } = useContentStackPod([csKey]);
  const hasTimedOut = useHasElapsed(POD_TIMEOUT);
  const [screenContent, setScreenContent] = useState(() => readOperatorsContent(csKey));

  if (!screenContent && !(isLoading && !hasTimedOut)) {
    const pod = pods?.find(({ heading, body }) => heading || body);
    setScreenContent(pod ? fromPod(pod) : fromFixedTexts(csKey));
  }
  return { screenContent };
}
