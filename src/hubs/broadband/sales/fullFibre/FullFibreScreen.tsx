import { CmsScreenWithHero } from 'content/frames';
import { PodImage } from 'content/media';
import { Pod, PodSections, PodText } from 'content/pod';
import { themed, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { View } from 'react-native';
import { Block } from '../pieces/Block';
import { PlainHeading } from '../pieces/Heading';
import { Questions } from '../pieces/SmallPrint';
import { Benefit } from './Benefit';
import { FullFibreButton } from './FullFibreButton';
import { useRegisterInterest } from './useRegisterInterest';

/** Explains full fibre, and lets the customer check availability or register their interest. */
export function FullFibreScreen() {
  const styles = useThemedStyles(createStyles);
  const interest = useRegisterInterest();

  return (
    <CmsScreenWithHero
      cmsKey={ScreenRegistry.BROADBAND_FULL_FIBRE}
      goBack
      hasPaddingBottom
      hero={
        <Pod podKey=".hero">
          <PodImage mediaKey=".image" resizeMode="contain" aspectRatio={4 / 3} />
        </Pod>
      }
    >
      <Block podKey=".hero" analyticsName={sections.hero} marginTopSize="l">
        <PodText component="sub_heading" type="display5" />
        <PodText component="body" type="screenSubHeading" />
        <FullFibreButton {...interest} />
      </Block>

      <Block podKey=".difference" analyticsName={sections.fullFibreDifference} marginTopSize="xl">
        <PlainHeading type="display6" />
        <PodText component="body" type="body2" />
        <View style={styles.pair} testID="full-fibre-difference-media">
          <PodImage mediaKey=".traditionalFibre" aspectRatio={0.8} style={styles.half} />
          <PodImage mediaKey=".fullFibre" aspectRatio={0.8} style={styles.half} />
        </View>
      </Block>

      <Block podKey=".benefits" analyticsName={sections.fullFibreBenefits}>
        <PlainHeading type="display6" />
        <PodText component="body" type="body2" />
        <PodSections>
          <Benefit />
        </PodSections>
        <FullFibreButton {...interest} />
      </Block>

      <Block podKey=".FAQs" analyticsName={sections.fullFibreFaqs} marginTopSize="xl">
        <PlainHeading type="body1Medium" />
        <Questions />
      </Block>
    </CmsScreenWithHero>
  );
}

const createStyles = themed(({ spacing }) => ({
  pair: { flexDirection: 'row', gap: spacing.sm },
  half: { flex: 1 },
}));
