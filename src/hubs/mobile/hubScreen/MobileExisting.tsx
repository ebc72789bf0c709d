import { mobile } from 'config/copy/mobile';
import { CmsScreenWithHero } from 'content/frames';
import { useAppDispatch, useAppSelector } from 'core/store';
import { resetTandemPossibleState } from 'core/store/tandemPossibleSlice';
import { selectUserConsents, selectUserPermissions } from 'core/store/userSlice';
import { Rows } from 'design/lists/Rows';
import { hubs, screens } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { useEffect, useState } from 'react';
import { useHubReport } from 'telemetry/analytics/useHubReport';
import { HUB_PAGE } from '../shared/hubPage';
import { listHubTiles } from './listHubTiles';
import { MobileUpsellHero } from './MobileUpsellHero';
import { getMobileRows } from './mobileRows';
import { useMobileScreenContent } from './useMobileScreenContent';
import { useMobileScreenData } from './useMobileScreenData';

/** The Mobile tab for customers who have mobile. */
export function MobileExisting() {
  const data = useMobileScreenData();
  const { helpJourneyId, moreForYouContent, refetchContentData } = useMobileScreenContent();
  const { canRollStashpot, canViewBill } = useAppSelector(selectUserPermissions);
  const { adobeTargetConsent } = useAppSelector(selectUserConsents);
  const [heroTitle, setHeroTitle] = useState('');

  // A deal that the customer has bought hides the others. If they leave later, they can buy again.
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(resetTandemPossibleState()), [dispatch]);

  const tiles = listHubTiles({ ...data.mobileData, heroTitle, offers: moreForYouContent });
  const isReady = !data.areSimsLoading && !!heroTitle;
  // If the first response lacks the SIMs, the visit has already been reported without them.
  const resendKey = `${heroTitle}-${!!data.mobileData?.plans}`;
  useHubReport(hubs.mobile, screens.main, isReady && { tiles }, resendKey);

  const retry = () => {
    data.refetchScreenData();
    refetchContentData();
  };

  return (
    <CmsScreenWithHero
      cmsKey={HUB_PAGE}
      isPageOptional
      title={mobile.title}
      profilerId={ScreenNames.MOBILE_SCREEN}
      isLoading={data.isLoading}
      retry={retry}
      hasPaddingBottom
      hero={<MobileUpsellHero heroContentHandler={setHeroTitle} />}
      testID="mobile-screen"
    >
      <Rows
        rows={getMobileRows({
          ...data,
          canRollStashpot,
          canViewBill,
          mayPersonalise: !!adobeTargetConsent,
          helpJourneyId,
        })}
      />
    </CmsScreenWithHero>
  );
}
