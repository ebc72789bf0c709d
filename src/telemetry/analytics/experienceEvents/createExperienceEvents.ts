import { KovaRemoteConfig } from 'config/remote';
import { analytics } from 'platform/analytics';
import { appState } from 'platform/appState';
import { TrackingData } from '../TrackingData';
import type { TileList } from '../tiles';
import { initialUserData, type UserData } from '../userData';
import type { BasketSummary } from './getDigitalProductDetails';
import {
  AepEdgeEventType,
  type BasketEventType,
  type EventContext,
  type Exposure,
  getBasketPayload,
  getDefaultPayload,
  getErrorPayload,
  getExperimentPayload,
  getPartialViewPayload,
  getPressPayload,
  isCompleteExposure,
  type PressableData,
} from './payloads';

/**
 * In milliseconds. The decisions of some experiments arrive after the view of their page, which may
 * be the last one of the visit.
 */
const LONGEST_WAIT = 5000;

type Dependencies = { hasConsent: () => boolean; getOptimizelyId: () => string | undefined };

/** Sends experience events, unless they are disabled or the customer has not consented. */
export function createExperienceEvents({ hasConsent, getOptimizelyId }: Dependencies) {
  let userData = initialUserData;
  /** Exposures that wait for the next page view, but not longer than `LONGEST_WAIT`. */
  let queue: Exposure[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;

  const areEnabled = () => hasConsent() && KovaRemoteConfig.FEATURE_FLAG_ENABLE_AEP_EDGE_EVENT;

  const whenEnabled =
    <Args extends unknown[]>(operation: (...args: Args) => void) =>
    (...args: Args) => {
      if (areEnabled()) operation(...args);
    };

  const currentPage = (contextData: EventContext = { ...TrackingData }) => ({
    contextData,
    userData,
    hubName: TrackingData.hubName,
    screenName: TrackingData.screenName,
  });

  const send = (eventType: string, payload: object) =>
    analytics.sendExperienceEvent({ eventType, ...payload });

  const sendExposures = whenEnabled((exposures: readonly Exposure[]) => {
    const experiments = exposures.filter(isCompleteExposure);
    if (experiments.length === 0) return;
    queue = queue.filter((queued) => !experiments.some(({ name }) => name === queued.name));
    analytics.sendExperienceEvent(
      getExperimentPayload({ ...currentPage(), experiments, optimizelyId: getOptimizelyId() }),
    );
  });

  function sendQueue() {
    clearTimeout(timer);
    timer = undefined;
    sendExposures(queue);
  }
  // Android stops all timers in the background, and may end the app there.
  appState.subscribe((_, state) => state === 'background' && sendQueue());

  return {
    areEnabled,
    setUserData(data: UserData) {
      userData = { ...data };
    },

    sendPageView: whenEnabled((context: EventContext, tiles?: TileList) => {
      send(AepEdgeEventType.pageView, getDefaultPayload(currentPage(context)));
      if (tiles) analytics.sendExperienceEvent(getPartialViewPayload({ ...currentPage(), tiles }));
      sendQueue();
    }),
    sendPress: whenEnabled((context: EventContext, pressableData: PressableData) =>
      send(AepEdgeEventType.click, getPressPayload({ ...currentPage(context), pressableData })),
    ),
    sendBasket: whenEnabled((eventType: BasketEventType, basketSummary?: BasketSummary) =>
      send(eventType, getBasketPayload({ ...currentPage(), basketSummary })),
    ),
    sendError: whenEnabled((hubName: string, message?: string) =>
      analytics.sendExperienceEvent(getErrorPayload({ ...currentPage(), hubName, message })),
    ),
    sendSimpleEvent: whenEnabled(
      (eventType: string, page?: { hubName: string; screenName: string }) =>
        send(eventType, getDefaultPayload({ ...currentPage(), ...page })),
    ),

    sendExposures,
    /** Keeps only the first decision of each experiment. */
    queueExposure: whenEnabled((exposure: Exposure) => {
      if (!queue.some(({ name }) => name === exposure.name)) queue.push(exposure);
      timer ??= setTimeout(sendQueue, LONGEST_WAIT);
    }),
    clearExposures() {
      queue = [];
    },
  };
}
