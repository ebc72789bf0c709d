import { FamilyFeatures } from '../family/FamilyFeatures';
import { HubNova } from '../management/HubNova';
import { DigitalSecurity } from '../security/DigitalSecurity';
import { CorvEntitlementsWrapper } from './CorvEntitlementsWrapper';

export const HomeWifiTiles = () => (
  <CorvEntitlementsWrapper>
    <HubNova />
    <FamilyFeatures />
    <DigitalSecurity />
  </CorvEntitlementsWrapper>
);
