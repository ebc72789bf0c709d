import { CachedImage } from 'design/images';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { useProductOptionCmsData } from './texts/useProductOptionCmsData';

type Props = { reference: string; title?: string; showError?: boolean };

export function ProductOptionHeader({ reference, title, showError = false }: Props) {
  const styles = useThemedStyles(createStyles);
  const { cmsProductThumbnail, cmsProductDescription, cmsHeading } =
    useProductOptionCmsData(reference);

  return (
    <View style={styles.header} testID="product-options-header">
      <CachedImage
        source={{ uri: cmsProductThumbnail }}
        caption={cmsProductDescription}
        applyBorderRadiusStyle
        style={styles.logo}
        testID="product-options-channel-logo"
      />
      <Text
        type="display6"
        center
        accessibilityRole="header"
        aria-level={2}
        style={showError && styles.inError}
        testID="product-options-title"
      >
        {title ?? cmsHeading}
      </Text>
    </View>
  );
}

const createStyles = themed(({ avatarSize, borders, colors, shadows, spacing }) => ({
  header: { alignItems: 'center', gap: spacing.sm, marginBottom: spacing.m },
  logo: { ...avatarSize.medium, borderRadius: borders.borderRadius.regular, ...shadows.logo },
  inError: { color: colors.negative },
}));
