import { sections } from 'helpers/analyticsKeys';
import type { TileList } from 'telemetry/analytics/tiles';
import type { Story } from './storyData';

/**
 * Returns one tile for each segment. Its key contains the positions of the story and of the
 * segment: "story:p1:q2".
 */
export const formatStoriesForAdobeAnalytics = (stories: readonly Story[]): TileList =>
  stories.flatMap((story, storyIndex) =>
    story.segments.map((segment, segmentIndex) => ({
      key: `${sections.story}:p${storyIndex + 1}:q${segmentIndex + 1}`,
      value: { analyticsElement: `${story.analyticsElement}-${segment.analyticsElement}` },
    })),
  );
