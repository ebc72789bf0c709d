import { useAppSelector } from 'core/store';
import { selectUser } from 'core/store/userSlice';
import { getHelpJourneyID } from 'shop/offers/marketing/getJourneyIDs';
import { useMarketingOffers } from 'shop/offers/marketing/useMarketingOffers';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import { useTarget } from 'telemetry/personalisation/useTarget';

export const offerLocations = [adobeTargetLocations.mobileMoreForYouOffers];

/**
 * Returns the help journey and the offers that the personalisation service has chosen for the hub.
 */
export function useMobileScreenContent() {
  const { isRoiCustomer } = useAppSelector(selectUser);
  const help = useTarget().getIndividualTargetData(adobeTargetLocations.mobilehelpTile);
  const offers = useMarketingOffers(offerLocations, { isROI: isRoiCustomer });

  return {
    helpJourneyId: getHelpJourneyID(help),
    moreForYouContent: offers.content,
    refetchContentData: offers.refetch,
  };
}
