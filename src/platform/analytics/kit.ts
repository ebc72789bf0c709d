import './startCore';
import { Assurance } from '@adobe/react-native-aepassurance';
import { MobileCore, PrivacyStatus } from '@adobe/react-native-aepcore';
import { Edge, ExperienceEvent } from '@adobe/react-native-aepedge';
import { Consent } from '@adobe/react-native-aepedgeconsent';
import { Identity } from '@adobe/react-native-aepedgeidentity';
import { isDefined, noop } from 'helpers/values';
import { asText } from 'helpers/writeJson';
import type { Analytics, ContextData } from './port';

/** Android drops values that are not strings. */
const asTexts = (context: ContextData) =>
  Object.fromEntries(
    Object.entries(context)
      .filter(([, value]) => isDefined(value))
      .map(([name, value]) => [name, asText(value)]),
  );

// The kit's edge bridge sends the states and actions. It needs no code here, because it only has to
// be linked into the app.
export const analytics: Analytics = {
  trackState: (name, context) => MobileCore.trackState(name, asTexts(context)),
  trackAction: (name, context) => MobileCore.trackAction(name, asTexts(context)),
  sendExperienceEvent: (xdmData) =>
    void Edge.sendEvent(new ExperienceEvent({ xdmData })).catch(noop),
  setCollectConsent: (val) => Consent.update({ consents: { collect: { val } } }),
  setPrivacyStatus: (status) =>
    MobileCore.setPrivacyStatus(status === 'opt-in' ? PrivacyStatus.OPT_IN : PrivacyStatus.OPT_OUT),
  startAssuranceSession: (url) => Assurance.startSession(url),
  getExperienceCloudId: () => Identity.getExperienceCloudId(),
  getUrlVariables: () => Identity.getUrlVariables(),
};
