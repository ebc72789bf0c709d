import { Button, fullWidth } from 'design/buttons';
import { Card } from 'design/cards';
import { type ContentAsset, Image } from 'design/images';
import { StylableSection } from 'design/press';
import { labelOnPhones, Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { View } from 'react-native';

type Props = {
  logo?: ContentAsset;
  heading: string;
  bodyText: string;
  ctaText?: string;
  onPress?: () => void;
  analyticsElement?: string;
  testID?: string;
};

export function SignPostingCard({
  logo,
  heading,
  bodyText,
  ctaText,
  onPress,
  analyticsElement = elements.openSmarthomeApp,
  testID = 'sign-posting',
}: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <StylableSection name={sections.smarthomeSignposting} testID={`${testID}-section`}>
      <Card accessible={false} shadow={false} noPadding testID={`${testID}-card`}>
        <View style={styles.column}>
          {logo && (
            <Image
              asset={logo}
              caption={logo.altText}
              containerStyle={[styles.logo, styles.raised]}
              imageStyle={styles.logo}
              fallbackStyles={styles.logo}
              testID={`${testID}-logo`}
            />
          )}
          <View
            accessible
            accessibilityRole="text"
            accessibilityLabel={labelOnPhones(`${heading}. ${bodyText}`)}
            style={styles.texts}
            testID={`${testID}-text-content`}
          >
            <Text type="display6" center style={styles.heading} testID={`${testID}-heading`}>
              {heading}
            </Text>
            <Text type="informationText" center testID={`${testID}-body-text`}>
              {bodyText}
            </Text>
          </View>
          {!!ctaText && onPress && (
            <Button
              {...{ analyticsElement, onPress }}
              text={ctaText}
              containerStyle={fullWidth}
              testID={`${testID}-cta-button`}
            />
          )}
        </View>
      </Card>
    </StylableSection>
  );
}

const createStyles = themed(({ colors, shadows, spacing }) => ({
  column: { gap: spacing.m, padding: spacing.l },
  logo: {
    flex: 0,
    flexBasis: 'auto',
    alignSelf: 'center',
    width: 60,
    height: 60,
    borderRadius: 30,
  },
  raised: shadows.tile,
  texts: { gap: spacing.m },
  heading: { color: colors.grey80 },
}));
