import { mobile } from 'config/copy/mobile';
import { Card } from 'design/cards';
import { Alert, ThemedIcon } from 'design/icons';
import { labelOnPhones, Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

type Props = { title: string; subtitle1: string; subtitle2: string };

/** Replaces a carousel whose items could not be loaded. */
export function CarouselFallbackCard({ title, subtitle1, subtitle2 }: Props) {
  const styles = useThemedStyles(createStyles);
  const line = { center: true, maxFontSizeMultiplier: 2 };
  const label = `${mobile.simDataDialCarousel.informationTile}${title}. ${subtitle1} ${subtitle2}`;

  return (
    <Card accessibilityLabel={labelOnPhones(label)} style={styles.card} testID="fallback-card">
      <View style={styles.column}>
        <ThemedIcon Icon={Alert} size={32} state="inactiveTab" testID="fallback-icon" />
        <Text {...line} type="body1" style={[styles.text, styles.title]}>
          {title}
        </Text>
        {[subtitle1, subtitle2].map((subtitle) => (
          <Text key={subtitle} {...line} type="body2" style={styles.text}>
            {subtitle}
          </Text>
        ))}
      </View>
    </Card>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  card: { marginTop: spacing.m },
  column: { alignItems: 'center' },
  text: { color: colors.carouselFallback },
  title: { marginTop: spacing.sm, marginBottom: spacing.s },
}));
