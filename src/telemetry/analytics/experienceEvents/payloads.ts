import { environmentUrl } from 'config/urls/environmentUrl';
import { capitalizeString } from 'helpers/text';
import { Territory, type TrackingFields } from '../TrackingData';
import type { TileList } from '../tiles';
import type { UserData } from '../userData';
import { type BasketSummary, getDigitalProductDetails } from './getDigitalProductDetails';
import { transformTileIntoPartialView } from './transformTileIntoPartialView';

export const AepEdgeEventType = {
  pageView: 'page.view',
  basketCreate: 'basket.create',
  basketAdd: 'basket.add',
  basketRemove: 'basket.remove',
  partialView: 'partial.view',
  login: 'login',
  logout: 'logout',
  error: 'error',
  experiment: 'experiment',
  click: 'click',
} as const;

export type BasketEventType = (typeof AepEdgeEventType)[`basket${'Create' | 'Add' | 'Remove'}`];

/** An experiment, and the variant that the customer was shown. */
export type Exposure = { name?: string | null; decision?: string | null };

export const isCompleteExposure = ({ name, decision }: Exposure) => Boolean(name && decision);

/** The tracking data, plus any fields that the caller adds. */
export type EventContext = TrackingFields & Record<string, unknown>;

type EventData = { contextData: EventContext; userData: UserData };
type Page = EventData & { hubName?: string; screenName: string };

const getLocale = (territory: string) => territory && (territory === Territory.GB ? 'GB' : 'IE');

export function getDefaultPayload({ contextData, hubName, screenName, userData }: Page) {
  const category = hubName || 'default';
  const { url } = contextData;
  return {
    _quelvar: {
      page: {
        title: `${category}:${screenName}`,
        locale: getLocale(contextData.territory),
        category,
        channel: `vedezozaz:${category}:${screenName}`,
        viewType: 'Mobile View',
        referrer: url && typeof url === 'string' ? environmentUrl(url) : '',
        trafficSource: contextData.trafficSource ?? 'Direct',
      },
      journey: { experimentEligibility: contextData.experimentEligibility ?? '' },
      marketing: { externalCampaign: contextData.dcmp ?? '' },
      app: {
        buildNumber: contextData.appBuildNumber,
        connectionType: contextData.connectionType,
        environment: capitalizeString(contextData.environment),
        version: contextData.appVersion,
      },
      user: {
        identities: { customerID: contextData.customerId },
        type: userData.userType,
        vipStatus: userData.vipStatus,
        loginType: contextData.loginType,
        platform: 'VeDezoZaz',
        portfolioServices: userData.portfolioServices,
        productHoldingArray: userData.productHoldings,
      },
    },
  };
}

const extend = <Added>(page: Page, added: Added) => ({
  _quelvar: { ...getDefaultPayload(page)._quelvar, ...added },
});

const onCurrentPage = ({ contextData, userData }: EventData): Page => ({
  contextData,
  userData,
  hubName: contextData.hubName,
  screenName: contextData.screenName,
});

export type PressableData = { text: string; location: string; url: unknown; description: string };

export const getPressPayload = ({
  pressableData,
  ...page
}: Page & { pressableData: PressableData }) => extend(page, { click: pressableData });

export const getErrorPayload = ({ message, ...page }: Page & { message?: string }) => ({
  eventType: AepEdgeEventType.error,
  ...extend(page, { error: { message: message ?? 'error' } }),
});

export function getExperimentPayload({
  experiments,
  optimizelyId,
  ...page
}: Page & { experiments: readonly Exposure[]; optimizelyId?: string }) {
  const optimizelyAgent = experiments.filter(isCompleteExposure).map(({ name, decision }) => ({
    experimentName: name,
    experimentVariant: decision,
    userId: optimizelyId ?? '',
  }));
  return {
    eventType: AepEdgeEventType.experiment,
    ...extend(page, { experiment: { optimizelyAgent } }),
  };
}

export const getPartialViewPayload = ({ tiles, ...event }: EventData & { tiles: TileList }) => ({
  eventType: AepEdgeEventType.partialView,
  ...extend(onCurrentPage(event), {
    partialView: transformTileIntoPartialView(event.contextData.hubName, tiles),
  }),
});

export const getBasketPayload = ({
  basketSummary,
  ...event
}: EventData & { basketSummary?: BasketSummary }) =>
  extend(onCurrentPage(event), {
    commerce: { digitalProductDetails: getDigitalProductDetails(basketSummary) },
  });
