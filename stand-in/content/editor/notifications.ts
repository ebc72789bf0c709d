import type { ActionNotification } from 'content/notifications/useNotification';
import { publish } from './publish';

/** Publishes short messages. The keys are the ids by which the app requests them. */
export const notifications = (drafts: Record<string, Omit<ActionNotification, 'id'>>) =>
  publish(
    'notification',
    Object.entries(drafts).map(([unique_id, texts]) => ({ unique_id, ...texts })),
  );
