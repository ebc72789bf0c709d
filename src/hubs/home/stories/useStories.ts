import { createContext, useContext } from 'react';
import type { StoryData } from './storyData';

export const StoryLocations = { Home: 'home' } as const;
type StoryLocation = (typeof StoryLocations)[keyof typeof StoryLocations];

export type StoryController = {
  content: {
    /** Unviewed stories first. Marking a segment leaves the list as it is, until `refetch`. */
    data: StoryData[];
    /** There is no answer yet. */
    isPending: boolean;
    /** True for a moment at each `refetch`, so that the hub reports its new order. */
    isLoading: boolean;
    isError: boolean;
    refetch(): void;
  };
  setViewedStorySegment(viewed: { storyId: string; segmentId: string }): void;
};

export const StoriesContext = createContext<
  { controllers: Record<StoryLocation, StoryController> } | undefined
>(undefined);

export function useStories(location: StoryLocation) {
  const stories = useContext(StoriesContext);
  if (!stories) throw new Error('useStories must be used within a StoriesProvider');
  return stories.controllers[location];
}
