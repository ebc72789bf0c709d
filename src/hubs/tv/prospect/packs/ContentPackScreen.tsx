import { SectionButton } from 'content/buttons';
import { SectionImage } from 'content/media';
import { PodSection, SectionText, usePodSection } from 'content/pod';
import { fullWidth } from 'design/buttons';
import { useFontScale, useTheme, useWindowSize } from 'design/theme';
import { Divider } from 'design/tiles/Divider';
import { View } from 'react-native';
import { ScaledImage } from '../../shared/ScaledImage';
import { useOpenHardware } from '../pieces/HardwareButton';
import { Rtbs } from '../pieces/Rtbs';
import { useSalesStyles } from '../pieces/salesStyles';
import { TitleRow } from '../pieces/TitleRow';

export const testIDPrefix = 'additional-tv-content-pack';

/** Shows one pack, from a section of the surrounding pod. */
export function ContentPackScreen(section: { sectionKey: string; analyticsName: string }) {
  const { column, raised } = useSalesStyles();
  const openHardware = useOpenHardware();
  const showsIcon = useFontScale() < useTheme().typography.threshold.largeFontScale;

  return (
    <PodSection {...section}>
      {({ getCtas }) => (
        <View testID={`${testIDPrefix}-segment`}>
          <SectionImage mediaKey=".Banner" />
          <View style={column}>
            <TitleRow showsIcon={showsIcon} iconStyle={raised} />
            <SectionText component="sub_heading" type="body2" />
            <Divider />
            <SectionText component="body" type="heading3" />
            <Rtbs />
            <Channels />
            {getCtas().map(({ key }) => (
              <SectionButton
                key={key}
                ctaKey={key}
                onPress={openHardware}
                useTextAsAnalyticsElement
                containerStyle={fullWidth}
                testID={`${testIDPrefix}-content-card-button`}
              />
            ))}
          </View>
        </View>
      )}
    </PodSection>
  );
}

function Channels() {
  const { spacing } = useTheme();
  const width = useWindowSize().width - 2 * spacing.l;
  const { getAllMedia } = usePodSection().helpers;
  const picture = getAllMedia().find(({ key }) => key.includes('channel'));

  if (!picture) return null;
  return (
    <>
      <SectionText component="highlight" type="heading3" />
      <ScaledImage
        imageUrl={picture.asset?.url ?? ''}
        caption={picture.caption}
        knownSize={picture.asset_blurhash?.imageDimensions}
        containerWidth={width}
      />
    </>
  );
}
