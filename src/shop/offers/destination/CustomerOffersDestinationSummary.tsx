import { CachedImage } from 'design/images';
import { Markdown } from 'design/markdown/Markdown';
import { Text } from 'design/text';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { getAspectRatio, type OfferSummary } from './offerDetails';

export function CustomerOffersDestinationSummary(offer: OfferSummary) {
  const styles = useThemedStyles(createStyles);
  const logoWidth = useIsFontScaled() ? '80%' : '30%';

  return (
    <View style={styles.summary}>
      {!!offer.logo?.uri && (
        <CachedImage
          aspectRatio={getAspectRatio(offer.logoDimensions)}
          resizeMode="contain"
          source={offer.logo}
          style={{ width: logoWidth }}
          testID="customer-offers-content-logo"
        />
      )}
      <Text type="body1Medium">{offer.title}</Text>
      <Markdown additionalContainerStyles={styles.box} additionalStyles={styles.description}>
        {offer.description}
      </Markdown>
      <Text type="body2">{offer.subtitle}</Text>
    </View>
  );
}

const createStyles = themed(({ spacing, textVariants }) => ({
  summary: { padding: spacing.m, gap: spacing.sm },
  // Cancels the margins above the first paragraph and below the last.
  box: { marginHorizontal: 0, marginVertical: -spacing.ssm },
  description: textVariants.body2Medium,
}));
