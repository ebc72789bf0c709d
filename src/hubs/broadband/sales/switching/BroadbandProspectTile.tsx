import { SectionImage } from 'content/media';
import { PodSection } from 'content/pod';
import { Text } from 'design/text';
import {
  palette,
  themed,
  useIsFontScaled,
  useTheme,
  useThemedStyles,
  useWindowSize,
} from 'design/theme';
import { View, type ViewProps } from 'react-native';

type Props = Pick<
  ViewProps,
  'accessibilityLabel' | 'accessibilityHint' | 'accessibilityRole' | 'testID'
> & {
  sectionKey: string;
  heading: string;
  description: string;
};

/** Renders one step of switching provider. */
export function BroadbandProspectTile({
  sectionKey,
  heading,
  description,
  testID = 'broadband-prospect-tile',
  ...spoken
}: Props) {
  const { spacing } = useTheme();
  const styles = useThemedStyles(createStyles);
  const isTextLarge = useIsFontScaled();
  const width = useWindowSize().width - 2 * spacing.l + spacing.xxs;

  return (
    <View accessible {...spoken} style={[styles.tile, { width }]} testID={testID}>
      <PodSection
        sectionKey={sectionKey}
        style={styles.section}
        testID="switch-carousel-pod-section"
      >
        <View style={isTextLarge && styles.roomy}>
          <SectionImage
            mediaIndex={0}
            resizeMode="contain"
            style={styles.picture}
            testID="section-count-image"
          />
        </View>
        <Text type="body1Medium" center style={styles.text}>
          {heading}
        </Text>
        <Text type="body2" center style={styles.text}>
          {description}
        </Text>
      </PodSection>
    </View>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  tile: {
    alignSelf: 'center',
    borderRadius: borders.borderRadius.regular,
    backgroundColor: colors.grey5,
  },
  section: { alignItems: 'center', gap: spacing.s, padding: spacing.ml },
  roomy: { padding: spacing.l },
  picture: { width: spacing['3xl'], height: spacing['3xl'] },
  text: { alignSelf: 'stretch', color: palette.textPrimary },
}));
