import { upgrade } from 'config/copy/homeWifi/devices';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { StylableSection } from 'design/press';
import { elements, sections } from 'helpers/analyticsKeys';
import { GradientTvGroup, Lock, Notification } from '../icons';
import { UpgradeCard } from '../UpgradeCard';
import { SecurityTile } from './SecurityTile';

/**
 * Shows the security status of the home network. Customers without the Wi-Fi pack see an upgrade
 * offer instead.
 */
export function DigitalSecurity() {
  const { hasWifiPack } = useCorvane();
  const { heading, ...offer } = upgrade.security;

  return (
    <StylableSection name={sections.security} marginTopSize="l" showGutter>
      {hasWifiPack ? (
        <SecurityTile />
      ) : (
        <UpgradeCard
          {...offer}
          title={heading}
          icons={[Lock, GradientTvGroup, Notification]}
          analyticsElement={elements.advancedSecurityUpgrade}
        />
      )}
    </StylableSection>
  );
}
