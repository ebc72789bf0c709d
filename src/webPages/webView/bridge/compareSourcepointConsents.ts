import { readJson } from 'config/remote';
import { isRecord, noop } from 'helpers/values';
import { type ConsentUserData, grantFlags } from 'platform/consent/port';
import { device } from 'platform/device';

type Consents = { web: { url: unknown; consentJson: unknown }; appConsents: ConsentUserData };

/** Returns where the customer's consents in a web page differ from those in the app. */
export function compareSourcepointConsents({ web, appConsents }: Consents) {
  const webGrants = readJson(String(web.consentJson), isRecord, undefined, noop)?.grants;
  if (!isRecord(webGrants)) return { consentError: 'web consent invalid json' };
  const appGrants = appConsents.gdpr?.vendorGrants;
  if (!appGrants) return { consentError: 'app consent invalid json' };

  const mismatches = Object.entries(appGrants).flatMap(([id, grant]) => {
    const inApp = grant?.[grantFlags[device.os]];
    const onWeb = isRecord(webGrants[id]) ? webGrants[id].vendorGrant : undefined;
    return inApp === onWeb ? [] : [`Mismatched ${id}: app ${inApp} web ${onWeb}`];
  });
  return {
    appTotal: Object.keys(appGrants).length,
    webTotal: Object.keys(webGrants).length,
    mismatchTotal: mismatches.length,
    url: String(web.url),
    mismatches,
  };
}
