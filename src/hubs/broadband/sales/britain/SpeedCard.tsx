import { broadbandProspect } from 'config/copy/broadband';
import { SectionImage } from 'content/media';
import { PodSection, SectionText } from 'content/pod';
import { themed, useFontScale, useTheme, useThemedStyles } from 'design/theme';
import { PackageCard } from '../pieces/PackageCard';
import type { PackageProps } from '../pieces/Packages';

const { mb, averageSpeed } = broadbandProspect;

/**
 * Renders a UK package. Its name and price are images, whose captions are read out by screen
 * readers.
 */
export function SpeedCard({ sectionKey, highlight }: PackageProps) {
  const { spacing } = useTheme();
  const styles = useThemedStyles(createStyles);
  const scale = useFontScale();
  const words = { resizeMode: 'contain', isLeftAligned: true } as const;

  return (
    <PodSection sectionKey={sectionKey} style={styles.section} testID="speed-card-pod-section">
      <PackageCard
        highlight={highlight}
        speed={{
          figure: <SectionText component="heading" type="body1Medium" testID="speed-heading" />,
          unit: { displayText: mb.displayText },
          caption: { displayText: averageSpeed.displayText },
        }}
      >
        <SectionImage
          {...words}
          mediaKey=".logo"
          style={{ height: spacing.ml * scale }}
          testID="section-image-title"
        />
        <SectionImage
          {...words}
          mediaKey=".price"
          style={{ height: spacing.xl * scale }}
          testID="section-image-price"
        />
        <SectionText
          component="sub_heading"
          type="body3Secondary"
          style={styles.contract}
          testID="length-of-contract-heading"
        />
      </PackageCard>
    </PodSection>
  );
}

const createStyles = themed(({ colors, textVariants }) => ({
  section: { alignSelf: 'stretch' },
  contract: { fontSize: textVariants.caption.fontSize, color: colors.grey70 },
}));
