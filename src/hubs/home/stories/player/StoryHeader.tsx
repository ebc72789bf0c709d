import { components } from 'config/copy/components';
import { setAccessibilityFocus } from 'design/focus';
import { LinearGradient } from 'design/gradient';
import { themed, useThemedStyles } from 'design/theme';
import { type PropsWithChildren, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { getSegmentIds, type Story } from '../storyData';
import { ChannelHeaderItem } from './ChannelHeaderItem';
import { type FillWidth, StoryProgressBar } from './StoryProgressBar';
import { STORY_HEADER_GRADIENT } from './storyStyles';

const FOCUS_DELAY = 100;

type Props = PropsWithChildren<{
  story: Story;
  segmentIndex: number;
  width: FillWidth;
  screenReaderEnabled: boolean;
}>;

/** Shows the story's progress and its channel. The children appear at the end of the row. */
export function StoryHeader({ story, segmentIndex, width, screenReaderEnabled, children }: Props) {
  const styles = useThemedStyles(createStyles);
  const channelItem = useRef<View>(null);
  const { channel, segments } = story;
  const count = components.genericCarousel.itemCountText(segmentIndex, segments.length);

  // biome-ignore lint/correctness/useExhaustiveDependencies: screen readers start at the top of each segment
  useEffect(() => {
    if (!screenReaderEnabled) return;
    const timer = setTimeout(() => setAccessibilityFocus(channelItem), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, [screenReaderEnabled, segmentIndex]);

  return (
    <LinearGradient colors={STORY_HEADER_GRADIENT} style={styles.header} testID="story-header">
      <SafeAreaView edges={['top', 'left', 'right']}>
        <StoryProgressBar
          width={width}
          segmentIds={getSegmentIds(story)}
          currentSegmentIndex={segmentIndex}
        />
        <View style={styles.row}>
          <ChannelHeaderItem
            ref={channelItem}
            channelImageUrl={channel.logo.url}
            channelName={channel.name}
            accessibilityLabel={`${channel.name} story. ${count}`}
          />
          {children}
        </View>
      </SafeAreaView>
    </LinearGradient>
  );
}

const createStyles = themed(({ spacing }) => ({
  header: { zIndex: 1, paddingTop: spacing.sm, paddingBottom: spacing.s },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: spacing.s,
    paddingLeft: spacing.m,
    paddingRight: spacing.ssm,
  },
}));
