import { type PropsWithChildren, useMemo } from 'react';
import { useHomeStoryProvider } from './useHomeStoryProvider';
import { StoriesContext, StoryLocations } from './useStories';

/**
 * Provides the stories. Must be outside the navigators, because both Home and the story player need
 * the stories.
 */
export function StoriesProvider({ children }: PropsWithChildren) {
  const home = useHomeStoryProvider();
  const stories = useMemo(() => ({ controllers: { [StoryLocations.Home]: home } }), [home]);
  return <StoriesContext value={stories}>{children}</StoriesContext>;
}
