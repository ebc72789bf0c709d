import { type PropsWithChildren, useMemo } from 'react';
import { useHomeStoryProvider } from './useHomeStoryProvider';
import { StoriesContext, StoryLocations } from './useStories';

/** Holds the stories above the navigators, since Home lists them and the player opens above it. */
export function StoriesProvider({ children }: PropsWithChildren) {
  const home = useHomeStoryProvider();
  const stories = useMemo(() => ({ controllers: { [StoryLocations.Home]: home } }), [home]);
  return <StoriesContext value={stories}>{children}</StoriesContext>;
}
