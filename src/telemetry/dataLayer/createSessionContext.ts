import { FirebaseConfigValue } from 'config/remote';
import { createUuid } from 'helpers/createUuid';
import { device } from 'platform/device';
import { remoteConfig } from 'platform/remoteConfig';

/** Returns the session context with which the app starts. */
export function createSessionContext() {
  const { version, os, brand, model, id, screen, systemVersion } = device;
  return {
    appVersion: version,
    dataLayerSessionId: createUuid(),
    os,
    device: `${brand} ${model} (${id})`,
    platformScreenDimensions: `${Math.ceil(screen.width)}x${Math.ceil(screen.height)}`,
    platformVersion: `${os} ${systemVersion}`,
    // The operator always sets a minimum version. If it is missing, the remote values have not
    // loaded.
    usingFirebaseDefaultValues:
      remoteConfig.getValue(FirebaseConfigValue.FORCE_UPGRADE_V3).source !== 'remote',
  };
}
