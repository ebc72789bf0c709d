import { sections } from 'helpers/analyticsKeys';
import type { TileList } from 'telemetry/analytics/tiles';
import type { Story } from './storyData';

/** One tile for each segment, named by the story's place and its own: "story:p1:q2". */
export const formatStoriesForAdobeAnalytics = (stories: readonly Story[]): TileList =>
  stories.flatMap((story, storyIndex) =>
    story.segments.map((segment, segmentIndex) => ({
      key: `${sections.story}:p${storyIndex + 1}:q${segmentIndex + 1}`,
      value: { analyticsElement: `${story.analyticsElement}-${segment.analyticsElement}` },
    })),
  );
