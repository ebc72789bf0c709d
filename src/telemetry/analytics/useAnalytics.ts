import { noop } from 'helpers/values';
import { createContext, useContext } from 'react';

type Extra = Record<string, unknown>;
type Tile = { analyticsElement?: string; analyticsPosition?: number };
type Experiment = { name: string; decision: string };

/** What a screen shows, section by section. */
export type TileList = readonly { key: string; value?: Tile | readonly Tile[] }[];

export type HubOptions = {
  tiles?: TileList;
  url?: string;
  experimentEligibility?: Record<string, string>;
};

export type UserData = {
  productHoldings: readonly Extra[];
  vipStatus: string;
  userType: 'Prospect' | 'Customer' | 'Staff';
  portfolioServices: Record<'broadband' | 'mobile' | 'zelt' | 'talk' | 'tv', 'true' | 'false'>;
};

/** Tells the operator what customers see and press, as far as they agreed to it. */
export type Analytics = {
  trackScreen(screenName: string, extra?: Extra, tiles?: TileList): void;
  trackHub(hubName: string, screenName: string, options?: HubOptions, dataLayerExtra?: Extra): void;
  trackPress(section?: string, element?: string, extra?: Extra, description?: string): void;
  trackBasket(eventType: string, section?: string, element?: string, extra?: Extra): void;
  trackAepBasket(eventType: string, basketSummary: Extra): void;
  trackModifyBasket(extra: Extra): void;
  trackExperiment(
    experiment: { experimentName: string; decision?: string },
    useQueue?: boolean,
  ): void;
  trackAepExperiments(experiments: readonly Experiment[]): void;
  clearAepExperimentQueue(): void;
  trackLogin(screenName: string, territory: 'gb' | 'roi'): void;
  trackLogout(): void;
  trackError(hubName: string, screenName: string, message?: string): void;
  updateUser(attributes: Extra): void;
  updateEdgeEventUserData(userData: UserData): void;
  enableAnalytics(optIn: boolean): void;
  trackAnalyticsDeeplink(url: string): void;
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
});

export const useAnalytics = () => useContext(AnalyticsContext);
