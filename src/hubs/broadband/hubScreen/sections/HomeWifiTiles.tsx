import { useCorvContext } from '../../network/provider';
import { FamilyFeatures } from '../family/FamilyFeatures';
import { HubNova } from '../management/HubNova';
import { DigitalSecurity } from '../security/DigitalSecurity';
import { CorvEntitlementsWrapper } from './CorvEntitlementsWrapper';

export function HomeWifiTiles() {
  const { awaitsWifiPack } = useCorvContext();
  return (
    <CorvEntitlementsWrapper>
      <HubNova />
      {!awaitsWifiPack && <FamilyFeatures />}
      {!awaitsWifiPack && <DigitalSecurity />}
    </CorvEntitlementsWrapper>
  );
}
