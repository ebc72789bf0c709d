import { LinearGradient } from 'design/gradient';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { SafeAreaView } from 'react-native-safe-area-context';
import { STORY_FOOTER_GRADIENT, textOnVideo } from './storyStyles';

export function StoryFooter({ overlayText }: { overlayText?: string }) {
  const styles = useThemedStyles(createStyles);
  return (
    <LinearGradient colors={STORY_FOOTER_GRADIENT} style={styles.footer} testID="story-footer">
      <SafeAreaView edges={['bottom', 'left', 'right']}>
        <Text type="display7" center accessibilityLiveRegion="polite" style={textOnVideo}>
          {overlayText}
        </Text>
      </SafeAreaView>
    </LinearGradient>
  );
}

const createStyles = themed(({ spacing }) => ({
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: spacing.xl,
    paddingTop: spacing.xl,
    paddingBottom: spacing['6xl'],
  },
}));
