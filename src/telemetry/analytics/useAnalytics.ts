import { noop } from 'helpers/values';
import { createContext, useContext } from 'react';
import type { BasketSummary } from './experienceEvents/getDigitalProductDetails';
import type { BasketEventType, Exposure } from './experienceEvents/payloads';
import { type Territory, TrackingData } from './TrackingData';
import type { TileList } from './tiles';
import type { UserData } from './userData';

type Extra = Record<string, unknown>;

export type HubOptions = {
  tiles?: TileList;
  url?: string;
  experimentEligibility?: Record<string, string | boolean>;
};

/** Reports what customers see and press, if they have consented to it. */
export type Analytics = {
  trackScreen(screenName: string, extra?: Extra, tiles?: TileList): void;
  trackHub(hubName: string, screenName: string, options?: HubOptions, dataLayerExtra?: Extra): void;
  trackPress(section?: string, element?: string, extra?: Extra, description?: string): void;
  trackBasket(eventType: string, section?: string, element?: string, extra?: Extra): void;
  trackAepBasket(eventType: BasketEventType, basketSummary?: BasketSummary): void;
  trackModifyBasket(extra: Extra): void;
  trackExperiment(
    experiment: { experimentName: string; decision?: string | null },
    useQueue?: boolean,
  ): void;
  trackAepExperiments(experiments: readonly Exposure[]): void;
  clearAepExperimentQueue(): void;
  trackLogin(screenName: string, territory: Territory): void;
  trackLogout(): void;
  trackError(hubName: string, screenName: string, message?: string): void;
  updateUser(attributes: Extra): void;
  updateEdgeEventUserData(userData: UserData): void;
  enableAnalytics(optIn: boolean): void;
  trackAnalyticsDeeplink(url: string): void;
  trackingData: typeof TrackingData;
};

export const AnalyticsContext = createContext<Analytics>({
  trackScreen: noop,
  trackHub: noop,
  trackPress: noop,
  trackBasket: noop,
  trackAepBasket: noop,
  trackModifyBasket: noop,
  trackExperiment: noop,
  trackAepExperiments: noop,
  clearAepExperimentQueue: noop,
  trackLogin: noop,
  trackLogout: noop,
  trackError: noop,
  updateUser: noop,
  updateEdgeEventUserData: noop,
  enableAnalytics: noop,
  trackAnalyticsDeeplink: noop,
  trackingData: TrackingData,
});

export const useAnalytics = () => useContext(AnalyticsContext);
