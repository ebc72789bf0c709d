import { existsSync, readdirSync } from 'node:fs';
import { consentVendorIds } from 'helpers/consents';
import { asText } from 'helpers/writeJson';
import remoteValues from '../../stand-in/remote-config.json';
import { accompany } from '../device/accompany';
import type { RunningApp } from '../device/launchApp';
import { createPhoneWithKits } from './phoneWithKits';

// Replaces each port with its vendor kit, as Metro does in a build with the kits.
for (const port of readdirSync('src/platform')) {
  if (!existsSync(`src/platform/${port}/kit.ts`)) continue;
  jest.doMock(`platform/${port}`, () => require(`platform/${port}/kit`));
}

// All services are enabled, but the optional native modules from the operator are missing.
const { phone, native } = createPhoneWithKits();
for (const [key, value] of Object.entries(remoteValues)) {
  native.NativeRNFBTurboConfig.published[key] = asText(value);
}

const { launch, see, press, pressSignIn, pressSignOut, walk } = accompany(phone);
const { AEPCore, AEPEdgeConsent, ContentsquareModule, ReactNativeCmp, RNAirship, RNBranch } =
  native;
let app: RunningApp;

/** Makes the customer's choice on the consent kit's own screens. */
function choose(granted: boolean) {
  const grants = Object.values(consentVendorIds).map((id) => [id, { granted }]);
  ReactNativeCmp.getUserData.mockResolvedValue({
    gdpr: { vendorGrants: Object.fromEntries(grants) },
  });
  return app.act(async () => ReactNativeCmp.onFinished.emit());
}

async function agreeAndSignIn() {
  app = launch();
  await see('oauth-login');
  expect(ReactNativeCmp.loadMessage).toHaveBeenCalled();
  expect(RNBranch.redeemInitSessionResult).toHaveBeenCalled();
  expect(AEPCore.trackState).not.toHaveBeenCalled();
  expect(ContentsquareModule.optIn).not.toHaveBeenCalled();

  await choose(true);
  await pressSignIn();
  await press('primary-cta');
  await see(/Hello Amara/);

  await app.until(() => expect(RNAirship.contactIdentify).toHaveBeenCalled());
  expect(RNAirship.pushEnableUserNotifications).toHaveBeenCalled();
  expect(AEPCore.trackState).toHaveBeenCalled();
  expect(AEPCore.setPrivacyStatus).toHaveBeenLastCalledWith('OPT_IN');
  expect(ContentsquareModule.optIn).toHaveBeenCalled();
  expect(RNBranch.disableTracking).toHaveBeenLastCalledWith(false);
  expect(native.AEPTarget.retrieveLocationContent).toHaveBeenCalled();
}

/** A maintenance page replaces the open app. Android's kit would crash it if told to close nothing. */
async function waitForMaintenance() {
  const { published } = native.NativeRNFBTurboConfig;
  async function leaveAndReturn(isInMaintenance: boolean) {
    published.show_maintenance_mode = `${isInMaintenance}`;
    await app.tell('appStateDidChange', { app_state: 'background' });
    await app.tell('appStateDidChange', { app_state: 'active' });
  }

  await leaveAndReturn(true);
  await see('maintenance-mode-body');
  expect(ReactNativeCmp.dismissMessage).not.toHaveBeenCalled();
  await leaveAndReturn(false);
  await see(/Hello Amara/);
}

async function refuse() {
  ContentsquareModule.optOut.mockClear();
  await choose(false);

  await app.until(() => expect(ContentsquareModule.optOut).toHaveBeenCalled());
  expect(AEPCore.setPrivacyStatus).toHaveBeenLastCalledWith('OPT_OUT');
  expect(AEPEdgeConsent.update).toHaveBeenLastCalledWith({ consents: { collect: { val: 'n' } } });
  expect(RNBranch.disableTracking).toHaveBeenLastCalledWith(true);
}

async function signOut() {
  RNAirship.contactReset.mockClear();
  await pressSignOut();

  await app.until(() => expect(RNAirship.contactReset).toHaveBeenCalled());
  await app.until(() => expect([...phone.storage.keys()].join()).not.toContain('clean_up_owed'));
}

test(
  'with the kits, Amara can sign in, wait for maintenance, withdraw her consent and sign out',
  () => walk([agreeAndSignIn, waitForMaintenance, refuse, signOut]),
  300_000,
);
