import type { Logger } from 'core/logger/useLogger';
import { isSignInRedirect } from 'core/signIn/isSignInRedirect';
import { screens } from 'helpers/analyticsKeys';
import { EventAction } from 'helpers/events';
import { noop } from 'helpers/values';
import { asText } from 'helpers/writeJson';
import { incomingAddresses } from 'platform/incomingAddresses';
import { sessionReplay } from 'platform/sessionReplay';
import { type Consumer, type Fields, isNavigation } from '../dataLayer/consumer';

const ContentsquareKeys = {
  Environment: 'Environment',
  ConnectionType: 'Connection type',
  Location: 'Location',
  OrvoBrio: 'orvoBrio',
  Tallis: 'tallis',
  Lumira: 'lumira',
  Broadband: 'broadband',
  Mobile: 'mobile',
  Talk: 'talk',
  VipTier: 'VIP Tier',
} as const;

const sessionContextToContentsquareKeys: Partial<Record<string, string>> = {
  platformConnectionType: ContentsquareKeys.ConnectionType,
  locale: ContentsquareKeys.Location,
  hasOrvoBrio: ContentsquareKeys.OrvoBrio,
  hasTallis: ContentsquareKeys.Tallis,
  hasLumira: ContentsquareKeys.Lumira,
  hasBroadband: ContentsquareKeys.Broadband,
  hasMobile: ContentsquareKeys.Mobile,
  hasTalk: ContentsquareKeys.Talk,
  vipTier: ContentsquareKeys.VipTier,
};

const sendEnvironment = () =>
  sessionReplay.sendVariable(ContentsquareKeys.Environment, 'Production');

function sendVariables(fields: Fields) {
  for (const [field, value] of Object.entries(fields)) {
    const key = sessionContextToContentsquareKeys[field];
    if (key && value !== undefined) sessionReplay.sendVariable(key, asText(value));
  }
}

function forwardAddress(address: string) {
  if (!isSignInRedirect(address)) sessionReplay.handleUrl(address);
}

/** True for web pages. They are not reported, because their own script records them. */
const isWebView = (name: string) =>
  [screens.webview, screens.embeddedWebView].some((key) => name.includes(key));

/**
 * Lets the session-replay service record while the customer consents, and reports each screen's
 * name to it.
 */
export function createContentsquareConsumer(logger: Logger, getConsent: () => boolean): Consumer {
  let hasStarted = false;
  let isOptedIn = false;
  let stopListening = noop;

  function applyConsent() {
    isOptedIn = getConsent();
    if (isOptedIn) sessionReplay.optIn();
    else sessionReplay.optOut();
  }

  return {
    initialiseConsumer() {
      applyConsent();
      try {
        sessionReplay.start();
        hasStarted = true;
        sendEnvironment();
        logger.info('Contentsquare Initialised');
      } catch (error) {
        logger.error({ message: 'Contentsquare initialisation error', custom: { error } });
      }
      stopListening = incomingAddresses.subscribe(forwardAddress);
    },

    handleSessionContextUpdate({ newState, sessionContext }) {
      if (getConsent() === isOptedIn) return sendVariables(newState);
      applyConsent();
      if (!isOptedIn) return;
      // The service discarded everything that it received before the customer consented, so send it
      // again.
      sendEnvironment();
      sendVariables(sessionContext);
    },

    handleEvent({ action, location, metaData }) {
      if (!isNavigation(action) || !hasStarted || !getConsent()) return;
      const screen = typeof metaData?.screen === 'string' ? metaData.screen : '';
      if (isWebView(screen || location)) return;
      const isHubScreen = action === EventAction.HUB_NAVIGATE && screen;
      sessionReplay.sendScreenView(isHubScreen ? `${location}-${screen}` : location);
    },

    terminateConsumer() {
      stopListening();
      if (getConsent()) sessionReplay.optOut();
    },
  };
}
