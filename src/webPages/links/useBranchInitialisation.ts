import { useLogger } from 'core/logger/useLogger';
import { useAppSelector } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import { analytics } from 'platform/analytics';
import { linkService } from 'platform/linkService';
import { useEffect, useEffectEvent } from 'react';
import { getOpenedAddress } from './getOpenedAddress';
import { useDeepLinkHandler } from './useDeepLinkHandler';

const BRANCH_TRACKING_ID_NAME = 'analytics_visitor_id';

/** Follows links from the link service, once the app can open them. */
export function useBranchInitialisation(enabled: boolean) {
  const { branchConsent, adobeAnalyticsConsent } = useAppSelector(selectUserConsents);
  const logger = useLogger();
  const follow = useDeepLinkHandler();

  const getVisitorId = useEffectEvent(async () => {
    try {
      return adobeAnalyticsConsent ? await analytics.getExperienceCloudId() : undefined;
    } catch (failure) {
      logger.error(`Failed to get Experience Cloud ID: ${failure}`);
      return undefined;
    }
  });
  const logError = useEffectEvent((error: string) => logger.error(`Branch: ${error}`));
  const followLink = useEffectEvent(follow);

  useEffect(() => {
    if (!enabled) return;
    let isReplaced = false;
    let unsubscribe: (() => void) | undefined;

    getVisitorId().then((visitorId) => {
      if (isReplaced) return;
      identify(visitorId);
      unsubscribe = linkService.subscribe((opened) => {
        if (opened.error && branchConsent) logError(opened.error);
        const address = getOpenedAddress(opened);
        if (address) followLink(address);
      });
    });

    return () => {
      isReplaced = true;
      unsubscribe?.();
    };
  }, [enabled, branchConsent]);
}

function identify(visitorId: string | undefined) {
  if (!visitorId) return linkService.clearPartnerParameters();
  linkService.setRequestMetadata(BRANCH_TRACKING_ID_NAME, visitorId);
  linkService.setIdentity(visitorId);
}
