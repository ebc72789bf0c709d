import { KovaRemoteConfig } from 'config/remote';
import type { DataLayer } from 'core/dataLayer/useDataLayer';
import type { RootState } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import { screens } from 'helpers/analyticsKeys';
import { EventAction } from 'helpers/events';
import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';
import { analytics } from 'platform/analytics';
import type { ContextData } from 'platform/analytics/port';
import { createExperienceEvents } from './experienceEvents/createExperienceEvents';
import { AepEdgeEventType, type EventContext } from './experienceEvents/payloads';
import { getDateTime } from './getDateTime';
import { LoginType, TrackingData } from './TrackingData';
import { formatTilesWithPrefix, type TileList } from './tiles';
import type { Analytics, HubOptions } from './useAnalytics';
import { initialUserData } from './userData';

type Dependencies = { getState: () => RootState; emitEvent: DataLayer['emitEvent'] };

const describeHit = (type: string) => ({ type, dateTime: getDateTime(), ...TrackingData });

const formatExperimentEligibility = (eligibility: HubOptions['experimentEligibility'] = {}) =>
  Object.entries(eligibility)
    .map(([name, value]) => `${name}:${value}`)
    .join('|');

/**
 * Creates the analytics operations. They check the customer's consent on each call, so they do not
 * need to be recreated when it changes.
 */
export function createAnalytics({ getState, emitEvent }: Dependencies): Analytics {
  const hasConsent = () => selectUserConsents(getState()).adobeAnalyticsConsent === true;
  const events = createExperienceEvents({
    hasConsent,
    getOptimizelyId: () => getState().user.optimizelyId,
  });

  function trackState(name: string, context: ContextData) {
    if (hasConsent()) analytics.trackState(name, context);
  }

  function trackAction(name: string, context: ContextData) {
    if (hasConsent()) analytics.trackAction(name, context);
  }

  function trackView(context: EventContext, tiles?: TileList) {
    trackState('state', context);
    events.sendPageView(context, tiles);
    TrackingData.breadcrumb0 = TrackingData.breadcrumb1;
  }

  const trackScreen: Analytics['trackScreen'] = (screenName, extra, tiles) => {
    const previousScreen = TrackingData.breadcrumb0;
    Object.assign(TrackingData, { screenName, breadcrumb1: screenName });
    const shownTiles = formatTilesWithPrefix(TrackingData.hubName, tiles);
    trackView({ ...describeHit('view'), ...shownTiles, ...extra }, tiles);

    const url = extra?.url;
    const location = url && typeof url === 'string' ? `${screenName}.${url}` : screenName;
    emitEvent(EventAction.SCREEN_NAVIGATE, location, {
      ...extra,
      ...shownTiles,
      previousScreen,
      trackingData: TrackingData,
    });
  };

  return {
    trackingData: TrackingData,
    trackScreen,

    trackHub(hubName, screenName, options, dataLayerExtra) {
      Object.assign(TrackingData, { hubName, screenName, breadcrumb1: hubName });
      const shownTiles = formatTilesWithPrefix(hubName, options?.tiles);
      const experimentEligibility = formatExperimentEligibility(options?.experimentEligibility);
      const context = {
        ...describeHit('view'),
        url: options?.url ?? '',
        ...shownTiles,
        ...(experimentEligibility && { experimentEligibility }),
      };
      trackView(context, options?.tiles);

      emitEvent(EventAction.HUB_NAVIGATE, hubName, {
        ...dataLayerExtra,
        ...(options && { tiles: shownTiles, url: options.url, screen: screenName }),
        trackingData: TrackingData,
      });
    },

    trackAnalyticsDeeplink(url) {
      const address = getUrlOrUndefinedFromString(url);
      trackScreen(screens.deeplink, {
        url: address ? url : `unknown - ${url}`,
        dcmp: address?.searchParams.get('dcmp') ?? '',
        trafficSource: 'Deeplink',
      });
    },

    trackError(hubName, screenName, message) {
      Object.assign(TrackingData, { screenName, breadcrumb1: screenName });
      events.sendError(hubName, message);
      TrackingData.breadcrumb0 = screenName;
    },

    trackPress(section, element, extra, description) {
      const context = { ...describeHit('press'), ...extra };
      trackAction('press', { ...context, element, section });
      events.sendPress(context, {
        text: element ?? '',
        location: section ?? '',
        url: extra?.url ?? '',
        description: description || 'button',
      });
    },

    trackBasket: (eventType, section = '', element = '', extra) =>
      trackState(eventType, { ...describeHit(eventType), section, element, ...extra }),
    trackModifyBasket: (extra) =>
      trackAction('modify_basket', { ...describeHit('modify_basket'), ...extra }),
    trackAepBasket: events.sendBasket,

    trackExperiment({ experimentName, decision }, useQueue = true) {
      if (!decision) return;
      trackAction('experiment', { experimentName, decision, type: 'experiment', ...TrackingData });

      const exposure = { name: experimentName, decision };
      if (!KovaRemoteConfig.FEATURE_FLAG_ENABLE_AEP_EXPERIMENT_QUEUE) {
        events.sendExposures([exposure]);
      } else if (useQueue) events.queueExposure(exposure);
    },
    trackAepExperiments: events.sendExposures,
    clearAepExperimentQueue: events.clearExposures,

    trackLogin(screenName, territory) {
      Object.assign(TrackingData, { territory, loginType: LoginType.LOGGED_IN });
      events.sendSimpleEvent(AepEdgeEventType.login, { hubName: screenName, screenName });
    },

    trackLogout() {
      TrackingData.loginType = LoginType.LOGGED_OUT;
      if (!events.areEnabled()) return;
      events.sendSimpleEvent(AepEdgeEventType.logout);
      TrackingData.reset();
      events.setUserData(initialUserData);
    },

    updateUser: (attributes) =>
      trackAction('profile', {
        ...attributes,
        veDezoZazV3: TrackingData.veDezoZazV3,
        customerId: TrackingData.customerId,
        'device:os': TrackingData.operatingSystemVersion,
        type: 'profile',
      }),
    updateEdgeEventUserData: events.setUserData,

    enableAnalytics: (optIn) => analytics.setPrivacyStatus(optIn ? 'opt-in' : 'opt-out'),
  };
}
