import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import { ScreenNames } from 'helpers/screens';
import { useMemo } from 'react';
import { useTarget } from 'telemetry/personalisation/useTarget';
import { usePushUserToBrowser } from 'webPages/browser/usePushUserToBrowser';
import { useDynamicLinks } from 'webPages/links/useDynamicLinks';
import { formatJourney } from './formatJourney';
import { getJourneyIDs } from './getJourneyIDs';
import { useJourneyContent } from './useJourneyContent';

/**
 * Fetches the offers that personalisation selected for these locations. Without consent to
 * personalisation, fetches the default offer of the customer's country.
 */
export function useMarketingOffers(
  locations: string | readonly string[] = [],
  customer?: { isROI?: boolean },
) {
  const target = useTarget();
  const { adobeTargetConsent } = useAppSelector(selectUserConsents);
  const { openJourney, openWebview, openBrowser } = useMarketingOffersNavigation();

  const selectedIds = getJourneyIDs(
    typeof locations === 'string'
      ? target.getIndividualTargetData(locations)
      : target.getTargetData(locations),
  );
  const defaultId = customer?.isROI ? 'roi:upgrade-default' : 'gbr:upgrade-default';
  const ids = adobeTargetConsent ? selectedIds : [defaultId];
  const journeys = useJourneyContent(ids, { enabled: ids.length > 0 });

  // biome-ignore lint/correctness/useExhaustiveDependencies: these functions do the same in every render
  const content = useMemo(
    () =>
      (journeys.data ?? []).map((it) => formatJourney(it, openJourney, openWebview, openBrowser)),
    [journeys.data],
  );

  return {
    content,
    isLoading: target.isLoading || (adobeTargetConsent ? journeys.isLoading : journeys.isPending),
    isError: target.isError || journeys.isError,
    // `refetch` runs even if the query is disabled, and would request an empty list of ids.
    refetch: async () => (ids.length > 0 ? journeys.refetch() : undefined),
  };
}

function useMarketingOffersNavigation() {
  const { navigate } = useNavigation();
  const { openJourney } = useDynamicLinks();
  const { pushUserToBrowser } = usePushUserToBrowser();

  return {
    openJourney,
    openWebview: (url: string) =>
      navigate(ScreenNames.WEB_VIEW_MODAL, {
        url,
        title: '',
        testID: 'suggested-for-you-deals-webview',
      }),
    openBrowser: (url: string) => pushUserToBrowser(url),
  };
}
