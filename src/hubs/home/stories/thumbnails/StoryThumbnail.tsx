import { PressableWithAnalytics, type PressableWithAnalyticsProps } from 'design/press';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import type { Story } from '../storyData';
import { StoryThumbnailImage, type StoryThumbnailImageState } from './StoryThumbnailImage';

type Props = Pick<
  PressableWithAnalyticsProps,
  'onPress' | 'analyticsElement' | 'analyticsPosition' | 'accessibilityLabel' | 'accessibilityHint'
> & { story: Story['thumbnail']; state: StoryThumbnailImageState };

export function StoryThumbnail({ story, state, ...pressable }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <PressableWithAnalytics {...pressable} opacity style={styles.thumbnail}>
      <StoryThumbnailImage logo={story.logo} state={state} />
      <Text type="tabBarInactive" center numberOfLines={1}>
        {story.name}
      </Text>
    </PressableWithAnalytics>
  );
}

const createStyles = themed(({ spacing }) => ({
  thumbnail: { minWidth: 76, alignItems: 'center', gap: spacing.xs, marginRight: spacing.sm },
}));
