import { components } from 'config/copy/components';
import { Card, type CardProps } from 'design/cards';
import { GradientText, Text } from 'design/text';
import { palette, themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import type { ComponentProps, ReactElement } from 'react';
import { ActivityIndicator, type StyleProp, View, type ViewStyle } from 'react-native';
import { TilePicture } from './TilePicture';

type Props = Pick<
  CardProps,
  | 'gradientStyle'
  | 'onPress'
  | 'children'
  | 'analyticsElement'
  | 'accessible'
  | 'accessibilityLabel'
  | 'testID'
> & {
  title: string;
  titleColour?: keyof typeof palette;
  applyTitleGradient?: boolean;
  applyImageGradient?: boolean;
  /** Hides the icon if the user's text is very large. */
  hideIconOnLargeText?: boolean;
  iconComponent?: ReactElement;
  /** The URL of a picture. Ignored if there is an `iconComponent`. */
  iconUrl?: string;
  isLoading?: boolean;
  isTitlePII?: boolean;
  innerContainerStyles?: StyleProp<ViewStyle>;
  textContainerStyles?: StyleProp<ViewStyle>;
  subtitleStyles?: StyleProp<ViewStyle>;
  iconContainerStyles?: StyleProp<ViewStyle>;
  imageStyles?: ComponentProps<typeof TilePicture>['style'];
};

/** Renders a title with content below it, and a picture on the right. */
export function UtilityTile({
  title,
  titleColour,
  gradientStyle = 'orvoPrimaryGradient',
  applyTitleGradient = false,
  applyImageGradient = true,
  hideIconOnLargeText = true,
  iconComponent,
  iconUrl,
  isLoading = false,
  isTitlePII = false,
  children,
  innerContainerStyles,
  textContainerStyles,
  subtitleStyles,
  iconContainerStyles,
  imageStyles,
  testID,
  ...card
}: Props) {
  const styles = useThemedStyles(createStyles);
  const isTextVeryLarge = useIsFontScaled('extraLarge');
  const isIconShown = !(isTextVeryLarge && hideIconOnLargeText);

  const picture = isLoading ? (
    <ActivityIndicator
      size="small"
      color="purple"
      accessibilityLabel={components.loading.accessibilityLabel}
      testID="media-loading-spinner"
    />
  ) : (
    <TilePicture
      picture={iconComponent ?? iconUrl}
      gradientStyle={applyImageGradient ? gradientStyle : undefined}
      style={imageStyles ?? styles.fullBox}
      testID={`${testID}-utilityTile-${applyImageGradient ? 'gradientImage' : 'nonGradientImage'}`}
    />
  );

  return (
    <Card {...card} gradientStyle={gradientStyle} noPadding testID={testID}>
      <View style={[styles.row, innerContainerStyles]}>
        <View style={[isIconShown ? styles.texts : styles.wide, textContainerStyles]}>
          {applyTitleGradient ? (
            <GradientText
              text={title}
              textType="body1"
              gradientStyle={gradientStyle}
              style={styles.gradientTitle}
              isPII={isTitlePII}
              testID="utility-tile-gradient-text"
            />
          ) : (
            <Text
              type="body1"
              style={[styles.title, titleColour && { color: palette[titleColour] }]}
              isPII={isTitlePII}
            >
              {title}
            </Text>
          )}
          {children && <View style={[styles.subtitle, subtitleStyles]}>{children}</View>}
        </View>
        {isIconShown && <View style={[styles.icon, iconContainerStyles]}>{picture}</View>}
      </View>
    </Card>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: spacing.ml,
    paddingHorizontal: spacing.m,
  },
  texts: { width: '80%', flexShrink: 1 },
  wide: { flex: 1 },
  title: { lineHeight: 22 },
  gradientTitle: { marginHorizontal: 0 },
  subtitle: { marginTop: spacing.s },
  icon: { width: 55, height: 55, justifyContent: 'center' },
  fullBox: { width: '100%', height: '100%' },
}));
