import { broadbandProspect } from 'config/copy/broadband';
import { SectionImage } from 'content/media';
import { PodSection, SectionText } from 'content/pod';
import { Text } from 'design/text';
import { themed, useFontScale, useTheme, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { PackageCard } from '../pieces/PackageCard';
import type { PackageProps } from '../pieces/Packages';
import { formatSpeed, getSpeedSuffix } from './speedText';

/** Renders an Irish package. */
export function SpeedAndPriceCard({ sectionKey, highlight }: PackageProps) {
  const { spacing } = useTheme();
  const styles = useThemedStyles(createStyles);
  const height = spacing.l * useFontScale();

  return (
    <PodSection
      sectionKey={sectionKey}
      style={styles.section}
      testID="speed-and-price-card-pod-section"
    >
      {({ getText }) => (
        <PackageCard
          highlight={highlight}
          speed={{
            figure: (
              <Text type="body1Medium" testID="speed-heading">
                {formatSpeed(getText().sub_heading)}
              </Text>
            ),
            unit: getSpeedSuffix(getText().sub_heading),
            caption: broadbandProspect.averageSpeed,
          }}
        >
          <SectionImage
            mediaIndex={0}
            resizeMode="contain"
            isLeftAligned
            style={{ height }}
            testID="title-image"
          />
          <View accessible testID="price-container">
            <SectionText component="heading" type="body1Medium" testID="price-text" />
            <SectionText component="body" type="caption" testID="month-text" />
          </View>
        </PackageCard>
      )}
    </PodSection>
  );
}

const createStyles = themed(() => ({ section: { alignSelf: 'stretch' } }));
