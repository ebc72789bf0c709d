import type { PropsWithChildren } from 'react';
import { useHomeStoryProvider } from './useHomeStoryProvider';
import { StoriesContext, StoryLocations } from './useStories';

/** Holds the stories above the navigators, since Home lists them and the player opens above it. */
export function StoriesProvider({ children }: PropsWithChildren) {
  const controllers = { [StoryLocations.Home]: useHomeStoryProvider() };
  return <StoriesContext value={{ controllers }}>{children}</StoriesContext>;
}
