import { useRemoteSetting } from 'config/remote';
import type { RootState } from 'core/store';
import {
  addViewedStorySegment,
  removeExpiredStorySegments,
  StoriesHubName,
  uiSelector,
} from 'core/store/uiSlice';
import { noop } from 'helpers/values';
import { useEffect, useMemo, useState } from 'react';
import { useStore } from 'react-redux';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import { useTarget } from 'telemetry/personalisation/useTarget';
import { getSegmentIds } from './storyData';
import { useKOVAV2Stories } from './useKOVAV2Stories';
import type { StoryController } from './useStories';

const hubName = StoriesHubName.HOME;

const locations = ([1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const).map(
  (place) => adobeTargetLocations[`homeScreenStory${place}`],
);

const switchedOff: StoryController = {
  content: { data: [], isPending: false, isLoading: false, isError: false, refetch: noop },
  setViewedStorySegment: noop,
};

/**
 * Returns the stories that the personalisation service has chosen, in the order of the content.
 * Undefined until both have loaded.
 */
function useChosenStories(enabled: boolean) {
  const { getTargetData } = useTarget();
  const query = useKOVAV2Stories({ cmsKey: 'story-groups', options: { enabled } });
  const { data: stories, isPending, isError, refetch } = query;

  const chosen = useMemo(() => {
    if (!enabled || !stories?.length) return;
    const targets = getTargetData(locations);
    // On a weak connection, the service's kit responds as if nothing had been chosen.
    if (!targets.some(({ content }) => content)) return;
    return stories.filter(({ analyticsElement }) =>
      targets.some(({ content }) => content === analyticsElement),
    );
  }, [enabled, stories, getTargetData]);

  return { chosen, isPending, isError, refetch };
}

export function useHomeStoryProvider(): StoryController {
  const isOn = useRemoteSetting('FEATURE_FLAG_SHOW_STORIES_HOMESCREEN');
  const { chosen, isPending, isError, refetch } = useChosenStories(isOn);
  const { getState, dispatch } = useStore<RootState>();
  // Updated only by a refetch. The order of the list must not change during playback, because the
  // player finds the next story by its index.
  const [viewed, setViewed] = useState(() => uiSelector(getState()));
  const [isLoading, setIsLoading] = useState(false);

  const data = useMemo(
    () =>
      (chosen ?? [])
        .map((story) => ({
          ...story,
          isViewed: viewed.getHasAllStorySegmentsBeenViewed(
            story.analyticsElement,
            getSegmentIds(story),
          ),
        }))
        .sort((one, other) => Number(one.isViewed) - Number(other.isViewed)),
    [chosen, viewed],
  );

  useEffect(() => {
    if (!chosen) return;
    dispatch(removeExpiredStorySegments({ hubName, segmentIds: chosen.flatMap(getSegmentIds) }));
  }, [chosen, dispatch]);

  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setIsLoading(false));
    return () => clearTimeout(timer);
  }, [isLoading]);

  const controller = useMemo<StoryController>(() => {
    function refetchContent() {
      setIsLoading(true);
      refetch();
      setViewed(uiSelector(getState()));
    }
    return {
      content: { data, isPending, isLoading, isError, refetch: refetchContent },
      setViewedStorySegment: (viewed) => dispatch(addViewedStorySegment({ hubName, ...viewed })),
    };
  }, [data, isPending, isLoading, isError, refetch, getState, dispatch]);

  return isOn ? controller : switchedOff;
}
