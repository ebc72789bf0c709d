import { upgrade } from 'config/copy/homeWifi/devices';
import { Pod } from 'content/pod';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { Account } from 'design/icons';
import { StylableSection } from 'design/press';
import { elements, sections } from 'helpers/analyticsKeys';
import { GradientWifiProtected, PauseInCircle } from '../icons';
import { UpgradeCard } from '../UpgradeCard';
import { ParentalControlsCard } from './ParentalControlsCard';

/** Shows the home's profiles. Customers without the Wi-Fi pack see an upgrade offer instead. */
export function FamilyFeatures() {
  const { hasWifiPack } = useCorvane();
  return (
    <Pod podKey=".parentalControlsTile">
      <StylableSection name={sections.familyFeatures} marginTopSize="l" showGutter>
        {hasWifiPack ? (
          <ParentalControlsCard />
        ) : (
          <UpgradeCard
            {...upgrade.parentalControls}
            icons={[Account, GradientWifiProtected, PauseInCircle]}
            analyticsElement={elements.parentalControlsUpgrade}
          />
        )}
      </StylableSection>
    </Pod>
  );
}
