import type { ActionNotification } from 'content/notifications/useNotification';
import type { RagStatusType } from 'core/gateway/schema';
import type { ServiceChecker } from 'core/serviceCheck/ServiceChecker';
import { formatDate } from 'helpers/format';
import { fillTemplate } from 'helpers/templates';
import { RagGuidanceTileVariants } from 'telemetry/experiments/ExperimentNames';
import type { AppAction } from 'webPages/actions/appActions/readAppActions';
import type { CustomerGuidanceProps } from '../tiles';

export const RAG_STATUS_NOTIFICATION_IDS: Partial<Record<RagStatusType, string>> = {
  RED: 'RED_RAG_STATUS',
  GREY: 'GREY_RAG_STATUS',
};

const statusesByVariant = new Map<unknown, readonly RagStatusType[]>([
  [RagGuidanceTileVariants.RED, ['RED']],
  [RagGuidanceTileVariants.RED_GREY, ['RED', 'GREY']],
]);

export const shouldShowRagTile = (status: RagStatusType, variant?: string | null) =>
  statusesByVariant.get(variant)?.includes(status) ?? false;

/** Returns a sentence to put before the tile's own text, so it ends with a space. */
export function getLastCheckedText(timestamp = '', now = new Date()) {
  const checked = new Date(timestamp);
  if (Number.isNaN(checked.getTime())) return '';

  const isToday = checked.toDateString() === now.toDateString();
  const day = isToday ? 'today' : `on ${formatDate(checked, 'dd/MM/yyyy')}`;
  return `Last checked ${day} at ${formatDate(checked, 'h:mm aaa')}. `;
}

export const getTransformedRagTile = (
  notification: ActionNotification | undefined,
  appAction: AppAction | undefined,
  { ragStatus, timestamp }: ServiceChecker,
  today?: Date,
): CustomerGuidanceProps | undefined =>
  notification && {
    id: 'rag-tile',
    heading: notification.heading,
    description: fillTemplate(notification.description ?? '', {
      lastChecked: getLastCheckedText(timestamp, today),
    }),
    ctaContent: appAction && { ...appAction, heading: notification.heading },
    category: notification.tags?.[0],
    isDismissible: false,
    accessibilityHint: '',
    analyticsElement: `${ragStatus.toLowerCase()}-rag-status`,
  };
