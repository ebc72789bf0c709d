import { Section } from 'design/press';
import { themed, useThemedStyles, useWindowSize } from 'design/theme';
import { VideoWrapper } from 'design/video';
import { sections } from 'helpers/analyticsKeys';
import { useEffect, useState } from 'react';
import { StatusBar, View } from 'react-native';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import type { Story } from '../storyData';
import { StoryFooter } from './StoryFooter';
import { StoryHeader } from './StoryHeader';
import { StoryNavigationControls } from './StoryNavigationControls';
import { StoryVideoControls } from './StoryVideoControls';
import { useStoryPlayback } from './useStoryPlayback';

type Props = {
  story: Story;
  /** The story's position in the list, counted from 1. */
  position: number;
  startsPaused: boolean;
  canNavigate(): boolean;
  onSegmentViewed(segmentId: string): void;
  /** Called when the customer goes past the last segment, or back past the first. */
  onPassEnd(step: 1 | -1, isPaused: boolean): void;
  onDismiss(): void;
};

/** Plays the segments of a story one after the other. */
export function StoryPlayer({ story, position, startsPaused, ...screen }: Props) {
  const styles = useThemedStyles(createStyles);
  const { width, height } = useWindowSize();
  const { trackScreen } = useAnalytics();
  const [segmentIndex, setSegmentIndex] = useState(0);
  const {
    analyticsElement: segmentId = '',
    media,
    overlayText,
  } = story.segments[segmentIndex] ?? {};

  const playback = useStoryPlayback({
    initialPauseState: startsPaused,
    onLoaded: () => screen.onSegmentViewed(segmentId),
  });

  function move(step: 1 | -1) {
    if (!screen.canNavigate()) return;
    if (!story.segments[segmentIndex + step]) return screen.onPassEnd(step, playback.isPaused);
    playback.reset();
    setSegmentIndex(segmentIndex + step);
  }

  const section = `${sections.story}-p${position}-q${segmentIndex + 1}`;
  const screenName = `${section}-${story.analyticsElement}-${segmentId}`;
  useEffect(() => void trackScreen(screenName), [screenName, trackScreen]);

  // The videos are 9 by 16. Filling a window of another shape would cut off too much.
  const fillsWindow = Math.round((width / height) * 10) === 6;

  return (
    <Section name={section}>
      <View style={styles.screen} testID="story-screen">
        <StatusBar barStyle="light-content" />
        <StoryHeader
          story={story}
          segmentIndex={segmentIndex}
          width={playback.width}
          screenReaderEnabled={playback.screenReaderEnabled}
        >
          <StoryVideoControls
            videoIsPaused={playback.isPaused}
            onTogglePause={playback.togglePause}
            onDismiss={screen.onDismiss}
          />
        </StoryHeader>
        {playback.isVideoShown && (
          <VideoWrapper
            {...playback.video}
            key={segmentIndex}
            url={media?.url}
            paused
            controls={false}
            resizeMode={fillsWindow ? 'cover' : 'contain'}
            onEnd={() => move(1)}
            importantForAccessibility="no-hide-descendants"
            style={[styles.video, fillsWindow && styles.behindAll]}
            testID="story-segment-video"
          />
        )}
        <StoryFooter overlayText={overlayText} />
        <StoryNavigationControls
          isBuffering={playback.isBuffering}
          onPrevious={() => move(-1)}
          onNext={() => move(1)}
        />
      </View>
    </Section>
  );
}

const createStyles = themed(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.black },
  video: { flex: 1, justifyContent: 'center' },
  behindAll: { position: 'absolute', inset: 0 },
}));
