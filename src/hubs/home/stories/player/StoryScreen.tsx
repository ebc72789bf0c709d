import { StackActions, useNavigation } from '@react-navigation/native';
import { LoadingLayout } from 'design/status';
import { ScreenNames } from 'helpers/screens';
import { useEffect, useEffectEvent, useState } from 'react';
import { StoryLocations, useStories } from '../useStories';
import { StoryPlayer } from './StoryPlayer';

export type StoryParams = {
  /** The story's index in Home's list. */
  index?: number;
  previousStoryIsPaused?: boolean;
};

type Props = StoryParams & { hasOpened: boolean };

/**
 * Plays one story of Home's list. The next or previous story replaces the screen. At either end of
 * the list, the player closes.
 */
export function StoryScreen({ index = 0, previousStoryIsPaused = false, hasOpened }: Props) {
  const navigation = useNavigation();
  const { content, setViewedStorySegment } = useStories(StoryLocations.Home);

  // Kept in state, because the list is reordered while the screen closes.
  const [story, setStory] = useState(content.data[index]);
  if (!story && content.data[index]) setStory(content.data[index]);

  const close = () => navigation.isFocused() && navigation.dispatch(StackActions.popToTop());

  function openNeighbour(step: 1 | -1, isPaused: boolean) {
    if (!content.data[index + step]) return close();
    const params: StoryParams = { index: index + step, previousStoryIsPaused: isPaused };
    navigation.dispatch(StackActions.replace(ScreenNames.STORY_SCREEN, params));
  }

  // Runs however the player is closed: with its buttons, with Escape, or with the back button of
  // the phone or browser.
  const refetch = useEffectEvent(content.refetch);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        if (data.action.type !== 'REPLACE') refetch();
      }),
    [navigation],
  );

  const isPlayable = !!story?.segments.length && !!story.channel.logo.url;
  const leave = useEffectEvent(close);
  useEffect(() => {
    if (!content.isPending && !isPlayable) leave();
  }, [content.isPending, isPlayable]);

  if (content.isPending) return <LoadingLayout testID="story-screen-loading-layout" />;
  if (!isPlayable) return null;

  return (
    <StoryPlayer
      story={story}
      position={index + 1}
      startsPaused={previousStoryIsPaused}
      canNavigate={() => hasOpened && navigation.isFocused()}
      onSegmentViewed={(segmentId) =>
        setViewedStorySegment({ storyId: story.analyticsElement, segmentId })
      }
      onPassEnd={openNeighbour}
      onDismiss={close}
    />
  );
}
