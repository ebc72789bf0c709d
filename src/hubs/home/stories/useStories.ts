import { createContext, useContext } from 'react';
import type { StoryData } from './storyData';

export const StoryLocations = { Home: 'home' } as const;
type StoryLocation = (typeof StoryLocations)[keyof typeof StoryLocations];

export type StoryController = {
  content: {
    /**
     * Unviewed stories come first. A segment that is viewed changes the order only at the next
     * `refetch`.
     */
    data: StoryData[];
    /** True until the first response. */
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
