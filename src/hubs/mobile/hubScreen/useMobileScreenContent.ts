import { useAppSelector } from 'core/store';
import { selectUser } from 'core/store/userSlice';
import { useMarketingOffers } from 'shop/offers/marketing/useMarketingOffers';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import { useTarget } from 'telemetry/personalisation/useTarget';

export const offerLocations = [adobeTargetLocations.mobileMoreForYouOffers];

function readJourneyIds(content = '[]') {
  try {
    const list: unknown = JSON.parse(content);
    const ids = Array.isArray(list) ? list.filter(Boolean).map(String) : [];
    return ids.length > 0 ? ids : null;
  } catch {
    return null;
  }
}

/** What personalisation has chosen for the hub. */
export function useMobileScreenContent() {
  const { isRoiCustomer } = useAppSelector(selectUser);
  const help = useTarget().getIndividualTargetData(adobeTargetLocations.mobilehelpTile);
  const offers = useMarketingOffers(offerLocations, { isROI: isRoiCustomer });

  return {
    helpTileContentIDs: readJourneyIds(help?.content),
    moreForYouContent: offers.content,
    refetchContentData: offers.refetch,
  };
}
