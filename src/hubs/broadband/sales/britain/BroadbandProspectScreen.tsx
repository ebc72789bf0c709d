import { broadbandProspect } from 'config/copy/broadband';
import {
  defaultBroadbandProspectConfig,
  readProspectFeatures,
} from 'config/remote/documents/prospectFeatures';
import { useRemoteSetting } from 'config/remote/useRemoteSetting';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { SalesPage, type Story } from '../SalesPage';
import { BroadbandProspectSwitching } from '../switching/BroadbandProspectSwitching';
import { Hero } from './Hero';
import { PromotionCard } from './PromotionCard';
import { BroadbandProspectRTBs } from './ReasonsToBuy';
import { Speeds } from './Speeds';
import { WifiAmpleTile } from './WifiAmpleTile';

const story: Story<typeof defaultBroadbandProspectConfig> = [
  { member: 'hero', section: <Hero /> },
  { member: 'speedsAndPrices', section: <Speeds /> },
  { member: 'RTBs', section: <BroadbandProspectRTBs /> },
  { member: 'wifiAmple', section: <WifiAmpleTile /> },
  {
    member: 'fullFibre',
    section: (
      <PromotionCard
        podKey=".fullFibre"
        picture={{ mediaKey: '.heroImage', resizeMode: 'contain' }}
        opens={ScreenNames.BROADBAND_FULL_FIBRE}
        label={broadbandProspect.broadbandPromo.accessibilityLabel}
        analyticsName={sections.broadbandPromo}
        analyticsElement={elements.broadbandPromoTile}
        testID="full-fibre-tile"
      />
    ),
  },
  {
    member: 'gaming',
    section: (
      <PromotionCard
        podKey=".gaming"
        picture={{ mediaIndex: 0, resizeMode: 'cover' }}
        opens={ScreenNames.BROADBAND_PROSPECT_GAMING}
        label={broadbandProspect.gaming.accessibilityLabel}
        analyticsName={sections.gamingPromo}
        analyticsElement={elements.gamingPromoTile}
        testID="gaming-tile"
      />
    ),
  },
  { member: 'switching', section: <BroadbandProspectSwitching country="britain" /> },
];

/** The sales page for the UK. */
export function BroadbandProspectScreen() {
  const switches = useRemoteSetting('BROADBAND_PROSPECT_FEATURES');
  return (
    <SalesPage
      entry={ScreenRegistry.BROADBAND_PROSPECT_SCREEN_NATIVE}
      features={readProspectFeatures(switches, defaultBroadbandProspectConfig)}
      story={story}
      recommendation={{ isOn: true, testID: 'broadband-prospect-recommendation-tile' }}
    />
  );
}
