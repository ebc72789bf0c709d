import type {
  BroadbandHubMutationsCreateDeviceGroupArgs,
  BroadbandWirelessInternetHubDevicesArgs,
} from 'core/gateway/schema';
import type { GraphQLResolveInfo } from 'graphql';
import { refuse } from '../homeWifi/changes/checks';
import { deviceChanges } from '../homeWifi/changes/devices';
import { downtimeChanges } from '../homeWifi/changes/downtime';
import { networkChanges } from '../homeWifi/changes/network';
import { podChanges } from '../homeWifi/changes/pods';
import { createProfile, profileChanges } from '../homeWifi/changes/profiles';
import {
  entitlementsOf,
  holdsWifiPack,
  hubHardwareOf,
  podSerialNumbersOf,
} from '../homeWifi/holdings';
import { type Home, inHomeNetwork } from '../homeWifi/home';
import { followPods, lookForPods } from '../homeWifi/podSearch';
import { describeDevicesOn, describePod, describeProfile, statusOf } from '../homeWifi/responses';
import type { Persona } from '../personas/persona';
import type { Call } from './call';

// If a value is a function, GraphQL calls it with the field's arguments, and only if the query asks
// for the field.

const describeHub = (home: Home, persona: Persona) => ({
  name: 'Orvo Hub',
  hardwareDetails: { ...hubHardwareOf(persona), isFirmwareSupported: home.isFirmwareSupported },
  status: statusOf(home.link),
  macAddress: home.macAddress,
  hasPreviouslyConnected: home.isActivated,
  devices: ({
    filterByReferences,
    hasPortForwardingRules,
  }: BroadbandWirelessInternetHubDevicesArgs) =>
    describeDevicesOn(home)
      .filter(({ reference }) => filterByReferences?.includes(reference) ?? true)
      .filter(({ portForwardingRules }) => !hasPortForwardingRules || portForwardingRules?.length),
  deviceGroups: () => home.profiles.map(describeProfile),
  wirelessExtenders: () => home.pods.map((pod) => describePod(pod, home)),
  wirelessConfigurations: home.bands,
  ipAddress: inHomeNetwork(1),
  lanNetmask: '255.255.255.0',
  dhcp: { start: inHomeNetwork(2), end: inHomeNetwork(254) },
  dmz: home.dmz,
});

function hubChanges(persona: Persona) {
  const home = persona.home ?? refuse('The platform does not manage this customer’s hub');
  if (!home.link.isOnline) refuse('The hub cannot be reached');

  function requirePack() {
    if (!holdsWifiPack(persona)) refuse('This needs the WiFi pack');
  }

  return {
    devices: deviceChanges(home, requirePack),
    createDeviceGroup(group: BroadbandHubMutationsCreateDeviceGroupArgs) {
      requirePack();
      return createProfile(home, group);
    },
    deviceGroups() {
      requirePack();
      return { ...profileChanges(home), ...downtimeChanges(home) };
    },
    ...networkChanges(home),
    ...podChanges(home, podSerialNumbersOf(persona)),
  };
}

const securityChanges = (persona: Persona) => ({
  toggleAdvancedSecurity({ isEnabled }: { isEnabled: boolean }) {
    const { home } = persona;
    if (!home || !holdsWifiPack(persona)) return refuse('This needs the WiFi pack');
    home.security = isEnabled ? 'ENABLED' : 'DISABLED';
    return { success: true };
  },
});

export const homeWifi = {
  Query: {
    broadband(_: unknown, __: unknown, { persona }: Call, { operation }: GraphQLResolveInfo) {
      const { home } = persona;
      if (!home) return null;
      followPods(home);
      if (operation.name?.value === 'RegisteredPods') lookForPods(home);
      return {
        isHubActivated: home.isActivated,
        entitlements: entitlementsOf(persona),
        advancedSecurity: { status: home.security },
        wirelessInternetHub: describeHub(home, persona),
      };
    },
  },

  Mutation: {
    broadband: (_: unknown, __: unknown, { persona }: Call) => ({
      wirelessInternetHub: hubChanges(persona),
      advancedSecurity: securityChanges(persona),
    }),
  },
};
