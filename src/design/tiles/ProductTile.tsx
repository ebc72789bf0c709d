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
  /** A picture shipped with the app, or the address of one. */
  image?: ImageSource | string;
  /** Replaces the picture's size. */
  imageStyle?: StyleProp<ViewStyle>;
  resizeMode?: 'cover' | 'contain';
  /** Of the stripe above the title. */
  gradient?: GradientName;
};

/** A product: its picture, or whatever else stands for it, above its name. */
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
