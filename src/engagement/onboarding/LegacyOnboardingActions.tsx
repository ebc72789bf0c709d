import { useQueryClient } from '@tanstack/react-query';
import { customerActions } from 'config/copy/customerActions';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { ErrorLayout, LoadingLayout } from 'design/status';
import { screens } from 'helpers/analyticsKeys';
import type { MessageEvent, PageEvent } from 'platform/webFrame/port';
import { useState } from 'react';
import { useAuthFlow } from 'telemetry/authFlow/useAuthFlow';
import { SETUP_COMPLETE_ANDROID, SETUP_COMPLETE_IOS } from 'webPages/browser/webAddresses';
import { readMessageTag } from 'webPages/webView/bridge/messages';
import { OrvoWebView } from 'webPages/webView/OrvoWebView';
import { JourneyModal } from './JourneyModal';
import { chooseUrl, useSetOnboardingUrls } from './useSetOnboardingUrls';
import { useTrackJourney } from './useTrackJourney';

type Props = { onboardingFinished: () => void; visible?: boolean };

/** Renders the older web journey, in which customers add or confirm an email address. */
export function LegacyOnboardingActions({ onboardingFinished, visible }: Props) {
  const queryClient = useQueryClient();
  const { onboardingUrls, isMissing, error, refetch } = useSetOnboardingUrls('legacyOnboard');
  const [isCompleted, setIsCompleted] = useState(false);
  useAuthFlow(isCompleted);
  useTrackJourney(screens.legacyOnboardingActions);

  function handleMessage(message: MessageEvent) {
    if (readMessageTag(message) !== customerActions.webviewEvents.ONBOARDING_COMPLETE) return;
    setIsCompleted(true);
    // Refetches the profile, because the cached one has the permissions from before the journey.
    queryClient.invalidateQueries({ queryKey: useUserProfileQuery.getKey() });
  }

  function watchForEnd({ url }: PageEvent) {
    if (url !== SETUP_COMPLETE_IOS && url !== SETUP_COMPLETE_ANDROID) return;
    setIsCompleted(true);
    onboardingFinished();
  }

  if (isMissing) return <ErrorLayout error={error} onPress={refetch} />;
  const url = onboardingUrls && chooseUrl(onboardingUrls);
  return (
    <JourneyModal visible={visible} testID="onboarding-modal-legacy">
      {url ? (
        <OrvoWebView
          url={url}
          disableBack
          includeMutationCookies
          enablePubSub={false}
          onMessage={handleMessage}
          onLoadStart={watchForEnd}
        />
      ) : (
        <LoadingLayout />
      )}
    </JourneyModal>
  );
}
