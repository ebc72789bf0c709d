import type { ActionTileProps } from 'content/actionCard/ActionTile';
import {
  HighlightBehaviour,
  HighlightSeverityLevel,
  type HighlightType,
} from 'core/gateway/schema';
import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';
import type { AppAction } from 'webPages/actions/appActions/readAppActions';
import { formatVisitDescription } from './formatVisitDescription';
import {
  type ActionHighlight,
  type GuidanceHighlight,
  type Highlight,
  SCHEDULED_VISITS_ID,
  UNSCHEDULED_VISITS_ID,
} from './highlights';

/** A card that asks the customer to do something. */
export type CustomerAction = ActionTileProps & {
  id?: string;
  type?: HighlightType;
  severity?: HighlightSeverityLevel;
};

/** A tile of "Your updates". */
export type CustomerGuidanceProps = {
  /** The kind of highlight. */
  id?: string;
  /**
   * The tile's name in analytics, and also its id. Contains the time of the highlight, so that a
   * highlight that is raised again counts as a new tile.
   */
  analyticsElement: string;
  /** The key of the tile's picture and colour in the content. */
  category?: string;
  heading?: string;
  description?: string;
  ctaContent?: AppAction & { heading?: string };
  isDismissible?: boolean;
  accessibilityHint?: string;
};

type AppActions = readonly AppAction[] | null | undefined;

/** Returns each highlight with the action that it opens. Leaves out highlights without one. */
const pairWithActions = <Entry extends Highlight>(list: readonly Entry[], known: AppActions) =>
  list.flatMap((highlight) => {
    const appAction = known?.find(({ id }) => id === highlight.cta?.id);
    return appAction ? [{ highlight, appAction }] : [];
  });

function describe({ id, description }: Highlight, visitKinds: readonly Highlight['id'][]) {
  const text = description ?? undefined;
  return visitKinds.includes(id) ? formatVisitDescription(text) : text;
}

const getFallbackAnalyticsElement = (name: string) =>
  formatStringForAdobeAnalytics(`${name}:no-analytics-element-defined`);

function nameTile({ id, timestamp }: GuidanceHighlight) {
  const kind = id
    ? formatStringForAdobeAnalytics(id)
    : getFallbackAnalyticsElement('CustomerGuidance');
  return timestamp ? `${kind}-${timestamp.split('.')[0]}` : kind;
}

export const getTransformedCustomerActionsFromHighlights = (
  actions: readonly ActionHighlight[],
  appActions: AppActions,
) =>
  pairWithActions(actions, appActions).map(
    ({ highlight, appAction }, position): CustomerAction => ({
      id: highlight.id ?? undefined,
      type: highlight.type ?? undefined,
      heading: highlight.heading ?? undefined,
      subheading: highlight.subHeading ?? undefined,
      description: describe(highlight, [SCHEDULED_VISITS_ID]),
      icon: highlight.icon ?? undefined,
      severity: highlight.severity?.level ?? undefined,
      isCritical: highlight.severity?.level === HighlightSeverityLevel.Critical,
      ctaContent: appAction,
      analyticsElement: appAction.id,
      actionableId: highlight.actionable?.id ?? undefined,
      position,
    }),
  );

export const getTransformedCustomerGuidanceFromHighlights = (
  guidance: readonly GuidanceHighlight[],
  appActions: AppActions,
) =>
  pairWithActions(guidance, appActions).map(({ highlight, appAction }): CustomerGuidanceProps => {
    const heading = highlight.heading ?? undefined;
    return {
      id: highlight.id ?? undefined,
      analyticsElement: nameTile(highlight),
      category: highlight.category ?? undefined,
      heading,
      description: describe(highlight, [SCHEDULED_VISITS_ID, UNSCHEDULED_VISITS_ID]),
      // The heading is also the title of the page that the tile opens.
      ctaContent: { ...appAction, heading },
      isDismissible: !!highlight.behaviours?.includes(HighlightBehaviour.Dismissable),
    };
  });
