import { useNavigation } from '@react-navigation/native';
import { PodImage } from 'content/media';
import { Pod, PodText, usePodContext } from 'content/pod';
import { PressableWithAnalytics } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { ScreenNames } from 'helpers/screens';
import { View } from 'react-native';
import { asHeading } from '../pieces/salesStyles';

/** Shows two posters side by side. Each one opens the page of its show. */
export function HalfAndHalfHero() {
  const styles = useThemedStyles(createStyles);
  return (
    <Pod podKey=".halfAndHalfHero">
      <PodText
        component="heading"
        type="body1Medium"
        center
        {...asHeading}
        style={styles.heading}
      />
      <View style={styles.halves}>
        <Half heroHalf="left" mediaIndex={0} />
        <Half heroHalf="right" mediaIndex={1} />
      </View>
    </Pod>
  );
}

function Half({ heroHalf, mediaIndex }: { heroHalf: 'left' | 'right'; mediaIndex: number }) {
  const { navigate } = useNavigation();
  const styles = useThemedStyles(createStyles);
  const contentTitle = usePodContext().helpers.getMediaByIndex(mediaIndex)?.caption;

  return (
    <PressableWithAnalytics
      accessible
      accessibilityLabel={contentTitle ?? ''}
      analyticsElement={contentTitle ?? ''}
      onPress={() => navigate(ScreenNames.TV_PROSPECT_HERO_CONTENT, { heroHalf, contentTitle })}
      opacity
      style={styles.half}
      testID={`tv-prospect-hero-${heroHalf}`}
    >
      <PodImage mediaIndex={mediaIndex} aspectRatio={0.7} accessibilityElementsHidden />
    </PressableWithAnalytics>
  );
}

const createStyles = themed(({ spacing }) => ({
  heading: { marginVertical: spacing.m, marginHorizontal: spacing.l },
  halves: { flexDirection: 'row', gap: spacing.xxs },
  half: { flex: 1 },
}));
