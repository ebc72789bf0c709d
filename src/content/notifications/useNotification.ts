import { type ContentQueryOptions, parseContent, useContentQuery } from 'core/content';
import { toQueryString } from 'core/content/toQueryString';
import { isRecord } from 'helpers/values';

/** A short message from the content service, for a certain situation. */
export type ActionNotification = {
  id: string;
  heading: string;
  subheading: string;
  description: string;
  tags?: string[];
};

const texts = ['id', 'heading', 'subheading', 'description'] as const;

const isActionNotification = (value: unknown): value is ActionNotification =>
  isRecord(value) && texts.every((name) => typeof value[name] === 'string');

function readNotifications(body: string): ActionNotification[] {
  const { data } = parseContent(body);
  if (!Array.isArray(data)) return [];

  const entries: unknown[] = data.map(({ attributes = {} }) => {
    const { unique_id: id, heading, subheading, description, tags } = attributes;
    return { id, heading, subheading, description, tags };
  });
  return entries.filter(isActionNotification);
}

/** Loads notifications by their ids. Leaves out those that are missing or incomplete. */
export const useNotification = (
  ids: readonly string[],
  options?: ContentQueryOptions<ActionNotification[]>,
) =>
  useContentQuery(
    {
      queryKey: ['Notifications', ids],
      path: '/notifications/actions',
      query: { unique_id: { $in: ids } },
      paramsSerializer: ({ env, locale, query }) => toQueryString({ env, locale, query }),
      transform: readNotifications,
      isAlwaysBritish: true,
    },
    options,
  );
