import type { HighlightHub, Highlights } from 'config/remote';

type Facts = { remoteConfigHighlights: Highlights; viewedHighlights: readonly string[] };

/** Returns the hub's first highlight that the customer has not seen. */
export const selectHighlightForHub = ({
  remoteConfigHighlights,
  viewedHighlights,
  originHub,
}: Facts & { originHub: HighlightHub }) =>
  remoteConfigHighlights[originHub]?.find((id) => !viewedHighlights.includes(id));

const flattenRemoteConfigHighlights = (highlights: Highlights) => Object.values(highlights).flat();

/**
 * Removes the oldest highlight that no hub lists any more, so that the list does not grow forever.
 */
export function removeStaleHighlight({ remoteConfigHighlights, viewedHighlights }: Facts) {
  const listed = flattenRemoteConfigHighlights(remoteConfigHighlights);
  const stale = viewedHighlights.find((id) => !listed.includes(id));
  return viewedHighlights.filter((id) => id !== stale);
}
