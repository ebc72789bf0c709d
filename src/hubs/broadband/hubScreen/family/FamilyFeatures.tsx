import { upgrade } from 'config/copy/homeWifi/devices';
import { Pod } from 'content/pod';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { Account } from 'design/icons';
import { StylableSection } from 'design/press';
import { elements, sections } from 'helpers/analyticsKeys';
import { GradientWifiProtected, PauseInCircle } from '../icons';
import { UpgradeCard } from '../UpgradeCard';
import { ParentalControlsCard } from './ParentalControlsCard';

/** The home's profiles at a glance, or what the Wi-Fi pack would do for a family. */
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
