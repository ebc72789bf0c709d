import { CachedImage } from 'design/images';
import { StylableSection } from 'design/press';
import { GradientText, Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { isNotEmpty } from 'helpers/values';
import type { FormattedMedia } from '../../hero/formattedMedia';

type Props = { heading?: string; subHeading?: string; logo?: FormattedMedia; testID?: string };

export function HeadingSection({
  heading = '',
  subHeading,
  logo,
  testID = 'heading-section',
}: Props) {
  const styles = useThemedStyles(createStyles);
  if (!isNotEmpty(heading) && !isNotEmpty(subHeading) && !logo) return null;
  return (
    <StylableSection
      name={sections.headingSection}
      isAnimated
      marginTopSize="l"
      style={styles.section}
      testID={testID}
    >
      {logo && (
        <CachedImage
          source={logo.source}
          blurHash={logo.blurHash}
          caption={logo.altText}
          aspectRatio={32 / 9}
          resizeMode="contain"
          style={styles.logo}
          testID={`${testID}-logo`}
        />
      )}
      <GradientText
        text={heading}
        textType="heading1"
        gradientStyle="orvoPrimaryGradient"
        textAlign="center"
        testID={`${testID}-heading`}
      />
      {isNotEmpty(subHeading) && (
        <Text type="screenSubHeading" center testID={`${testID}-subHeading-text`}>
          {subHeading}
        </Text>
      )}
    </StylableSection>
  );
}

const createStyles = themed(({ spacing }) => ({
  section: { gap: spacing.m },
  logo: { alignSelf: 'center', width: 170 },
}));
