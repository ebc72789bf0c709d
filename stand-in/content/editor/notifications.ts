import type { ActionNotification } from 'content/notifications/useNotification';
import { publish } from './publish';

/** Short messages, by the ids under which the app asks for them. */
export const notifications = (drafts: Record<string, Omit<ActionNotification, 'id'>>) =>
  publish(
    'notification',
    Object.entries(drafts).map(([unique_id, texts]) => ({ unique_id, ...texts })),
  );
