import { BroadbandEntitlement, type BroadbandHardwareDetails } from 'core/gateway/schema';
import type { Persona } from '../personas/persona';

// The hub model and the entitlements are derived from the customer's products, so that they always
// match.

const velocor = { modelName: 'ZTR40', hardwareVersion: '1.2', firmwareVersion: '8.1.4' };

/** The hub models by product code. */
const hubModels: Record<string, BroadbandHardwareDetails> = {
  HUB_NOVA: { modelName: 'HOMEHUBNOVA', hardwareVersion: '2.0', firmwareVersion: '7.12.3' },
  HUB_ZTR40: velocor,
  HUB_ZTR40_ROI: velocor,
};

const withEveryHub: BroadbandEntitlement[] = [
  'CORE',
  'EXTENDER_MANAGEMENT',
  'FORGET_DEVICE',
  'MANAGE_NETWORKS',
  'RESTART_GATEWAY',
  'SHARE_NETWORK_CONNECTION',
  'VIEW_DEVICES',
  'VIEW_GATEWAY_DETAILS',
];

/** A replaced hub comes after the new one. Restricted products and those that end soon still work. */
const productsInUse = ({ me }: Persona) =>
  ['ACTIVE', 'RESTRICTED', 'PENDING_CANCEL'].flatMap(
    (wanted) => me.portfolio?.products?.filter(({ status }) => status === wanted) ?? [],
  );

export const holdsWifiPack = (persona: Persona) =>
  productsInUse(persona).some(({ reference }) => reference === 'ORVOWIFIPACK');

export const podSerialNumbersOf = (persona: Persona) =>
  productsInUse(persona)
    .filter(({ reference }) => reference === 'ORVO_WIFI_BOOSTER')
    .map(({ serialNumber }) => serialNumber);

export const entitlementsOf = (persona: Persona) =>
  holdsWifiPack(persona)
    ? Object.values(BroadbandEntitlement).filter((entitlement) => entitlement !== 'FPS_ONLY')
    : withEveryHub;

export const hubHardwareOf = (persona: Persona) =>
  productsInUse(persona).flatMap(({ reference, serialNumber }) => {
    const model = hubModels[reference ?? ''];
    return model ? { ...model, vendor: 'Orvo', serialNumber } : [];
  })[0];
