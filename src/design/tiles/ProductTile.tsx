import { Card, type CardProps } from 'design/cards';
import { LinearGradient } from 'design/gradient';
import { CachedImage } from 'design/images';
import type { ImageSource } from 'design/images/imageSource';
import { Text } from 'design/text';
import { type GradientName, gradients, leftToRight, themed, useThemedStyles } from 'design/theme';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export type ProductTileProps = Pick<
  CardProps,
  | 'children'
  | 'onPress'
  | 'onLongPress'
  | 'accessibilityLabel'
  | 'accessibilityHint'
  | 'accessibilityRole'
  | 'analyticsElement'
  | 'fullHeight'
  | 'testID'
> & {
  title: string;
  isTitlePII?: boolean;
  /** A picture bundled with the app, or a URL. */
  image?: ImageSource | string;
  /** Replaces the picture's default size. */
  imageStyle?: StyleProp<ViewStyle>;
  resizeMode?: 'cover' | 'contain';
  /** The colours of the stripe above the title. */
  gradient?: GradientName;
};

/** Renders a product's picture, or other children in its place, above the product's name. */
export function ProductTile({
  title,
  isTitlePII = false,
  image,
  imageStyle,
  resizeMode = 'cover',
  gradient,
  children,
  testID,
  ...card
}: ProductTileProps) {
  const styles = useThemedStyles(createStyles);
  const name = (part: string) => (testID ? `${testID}-product-${part}` : `product-${part}`);

  return (
    <Card {...card} noPadding testID={testID ?? 'product-tile'}>
      {!!image && (
        <CachedImage
          source={typeof image === 'string' ? { uri: image } : image}
          resizeMode={resizeMode}
          style={imageStyle ?? styles.image}
          testID={name('image')}
        />
      )}
      {children}
      {gradient && (
        <LinearGradient
          colors={gradients[gradient]}
          {...leftToRight}
          style={styles.stripe}
          testID={name('gradient')}
        />
      )}
      <View style={styles.foot}>
        <Text type="body3" isPII={isTitlePII} testID={name('title')}>
          {title}
        </Text>
      </View>
    </Card>
  );
}

const createStyles = themed(({ spacing }) => ({
  image: { width: '100%', height: 106 },
  stripe: { height: 2 },
  foot: { minHeight: 32, padding: spacing.s },
}));
