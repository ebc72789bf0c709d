import { useNavigation } from '@react-navigation/native';
import { tv } from 'config/copy/tv';
import { SectionImage } from 'content/media';
import { Pod, PodSection, PodText, SectionText } from 'content/pod';
import type { ContentSection } from 'core/content';
import { Card } from 'design/cards';
import { labelOnPhones } from 'design/text';
import { themed, useFontScale, useTheme, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { toAnalyticsElement } from 'helpers/toAnalyticsElement';
import { View } from 'react-native';
import { HardwareButton } from '../pieces/HardwareButton';
import { asHeading, useSalesStyles } from '../pieces/salesStyles';

export const additionalContentCardsPodKey = '.AdditionalContentCards';

/** Shows the packs that customers can add, two in a row. */
export function ContentCards() {
  const styles = useThemedStyles(createStyles);
  return (
    <Pod
      podKey={additionalContentCardsPodKey}
      analyticsName={sections.additionalContentCards}
      style={styles.pod}
    >
      {({ getSections }) => (
        <>
          <PodText component="heading" type="display6" center {...asHeading} />
          <PodText component="sub_heading" type="body2" center />
          <View style={styles.grid}>
            {getSections().map((pack, index) => (
              <ContentCard key={pack._metadata?.uid ?? pack.key} pack={pack} index={index} />
            ))}
          </View>
          <HardwareButton testID="tv-prospect-hardware-cta" />
        </>
      )}
    </Pod>
  );
}

function ContentCard({
  pack: { key, heading = '' },
  index,
}: {
  pack: ContentSection;
  index: number;
}) {
  const { navigate } = useNavigation();
  const { icon, raised, rest } = useSalesStyles();
  const styles = useThemedStyles(createStyles);
  const fontScale = useFontScale();
  const showsIcon = fontScale < useTheme().typography.threshold.largeFontScale;

  const open = () =>
    navigate(ScreenNames.TV_PROSPECT_CONTENT_PACK, {
      initialContentPackIndex: index,
      initialContentPackHeading: heading,
    });

  return (
    <Card
      noPadding
      accessibilityRole="button"
      accessibilityLabel={labelOnPhones(`${tv.nativeProspect.learnMoreAbout} ${heading}`)}
      analyticsElement={toAnalyticsElement(heading)}
      onPress={open}
      // A card that would be too narrow for its text gets a row of its own.
      style={[styles.card, { minWidth: 130 * fontScale }]}
      testID={`tv-prospect-additional-content-card-${key}`}
    >
      <PodSection sectionKey={key}>
        <SectionImage mediaKey=".Banner" accessibilityElementsHidden />
        <View style={styles.texts}>
          <View style={styles.title}>
            {showsIcon && (
              <SectionImage mediaKey=".Icon" style={[icon, raised]} accessibilityElementsHidden />
            )}
            <SectionText component="heading" type="display7" style={rest} />
          </View>
          <SectionText component="sub_heading" type="body2" />
        </View>
      </PodSection>
    </Card>
  );
}

const createStyles = themed(({ spacing }) => ({
  pod: { gap: spacing.s, marginTop: spacing.xl, marginHorizontal: spacing.l },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s, paddingVertical: spacing.s },
  card: { flexBasis: '40%' },
  texts: { gap: spacing.s, padding: spacing.s },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
}));
