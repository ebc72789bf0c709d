import {
  defaultRoiBroadbandProspectConfig,
  readProspectFeatures,
} from 'config/remote/documents/prospectFeatures';
import { useRemoteSetting } from 'config/remote/useRemoteSetting';
import { ScreenRegistry } from 'helpers/screens';
import { SalesPage, type Story } from '../SalesPage';
import { BroadbandProspectSwitching } from '../switching/BroadbandProspectSwitching';
import { BroadbandProspectSpeedsAndPrices } from './BroadbandProspectSpeedsAndPrices';
import { FullFibreTile } from './FullFibreTile';
import { HeroSection } from './HeroSection';

const story: Story<typeof defaultRoiBroadbandProspectConfig> = [
  { member: 'hero', section: <HeroSection /> },
  { member: 'speedsAndPrices', section: <BroadbandProspectSpeedsAndPrices /> },
  { member: 'fullFibre', section: <FullFibreTile /> },
  { member: 'switching', section: <BroadbandProspectSwitching country="ireland" /> },
];

/** The sales page for Ireland. */
export function BroadbandProspectScreenROI() {
  const switches = useRemoteSetting('BROADBAND_PROSPECT_FEATURES_ROI');
  const isOn = useRemoteSetting('FEATURE_FLAG_BROADBAND_PROSPECT_RECOMMENDATION_ROI');
  return (
    <SalesPage
      entry={ScreenRegistry.BROADBAND_PROSPECT_SCREEN_NATIVE_ROI}
      features={readProspectFeatures(switches, defaultRoiBroadbandProspectConfig)}
      story={story}
      recommendation={{ isOn, testID: 'broadband-prospect-roi-recommendation-tile' }}
    />
  );
}
