import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import { ScreenNames } from 'helpers/screens';
import { useMemo } from 'react';
import { useTarget } from 'telemetry/personalisation/useTarget';
import { usePushUserToBrowser } from 'web/browser/usePushUserToBrowser';
import { useDynamicLinks } from 'web/links/useDynamicLinks';
import { formatJourney } from './formatJourney';
import { getJourneyIDs } from './getJourneyIDs';
import { useJourneyContent } from './useJourneyContent';

/** The offers that were chosen for these locations; without consent, the country's usual upgrade. */
export function useMarketingOffers(
  locations: string | readonly string[] = [],
  customer?: { isROI?: boolean },
) {
  const target = useTarget();
  const { adobeTargetConsent } = useAppSelector(selectUserConsents);
  const { openJourney, openWebview, openBrowser } = useMarketingOffersNavigation();

  const chosen = getJourneyIDs(
    typeof locations === 'string'
      ? target.getIndividualTargetData(locations)
      : target.getTargetData(locations),
  );
  const usual = customer?.isROI ? 'roi:upgrade-default' : 'gbr:upgrade-default';
  const ids = adobeTargetConsent ? chosen : [usual];
  const journeys = useJourneyContent(ids, { enabled: ids.length > 0 });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the openers do the same at every drawing
  const content = useMemo(
    () =>
      (journeys.data ?? []).map((it) => formatJourney(it, openJourney, openWebview, openBrowser)),
    [journeys.data],
  );

  return {
    content,
    isLoading: target.isLoading || (adobeTargetConsent ? journeys.isLoading : journeys.isPending),
    isError: target.isError || journeys.isError,
    // A query that is switched off would run all the same, and ask for no id.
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
