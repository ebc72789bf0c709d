import { broadbandHub } from 'config/copy/broadband';
import { CmsScreenWithHero } from 'content/frames';
import { Rows } from 'design/lists/Rows';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { useInsuranceOffer } from '../insuranceOffer/useInsuranceOffer';
import { getBroadbandRows } from './broadbandRows';
import { BroadbandHero } from './sections/BroadbandHero';
import { useBroadbandSources } from './useBroadbandSources';
import { useRefreshBroadband } from './useRefreshBroadband';
import { useRenameHighlight } from './useRenameHighlight';
import { useTrackBroadbandHub } from './useTrackBroadbandHub';

/** The Broadband tab for customers with broadband or talk. */
export function BroadbandHubScreen() {
  const sources = useBroadbandSources();
  const refresh = useRefreshBroadband();
  useTrackBroadbandHub(sources);
  useInsuranceOffer();
  useRenameHighlight();

  return (
    <CmsScreenWithHero
      cmsKey={ScreenRegistry.BROADBAND_HUB_SCREEN.cmsKey}
      isPageOptional
      title={broadbandHub.title}
      profilerId={ScreenNames.BROADBAND_HUB_SCREEN}
      isLoading={sources.isLoading}
      isRefreshControlEnabled
      onRefreshPull={refresh}
      hasPaddingBottom
      hero={<BroadbandHero hero={sources.hero} prioritisedDevice={sources.prioritisedDevice} />}
    >
      <Rows rows={getBroadbandRows(sources)} />
    </CmsScreenWithHero>
  );
}
