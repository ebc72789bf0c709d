import { tv } from 'config/copy/tv';
import { ChevronRight, type IconDrawing } from 'design/icons';
import { type ContentAsset, Thumbnail } from 'design/images';
import { PressableWithAnalytics } from 'design/press';
import { Tag } from 'design/tag/Tag';
import { labelOnPhones, Text } from 'design/text';
import { themed, useIsFontScaled, useTheme, useThemedStyles } from 'design/theme';
import type { ImageStyle } from 'expo-image';
import { Platform, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

export type Package = {
  heading: string;
  subtitle?: string;
  subtitleStyles?: StyleProp<TextStyle>;
  media?: ContentAsset;
  /** Shown if there is no media. */
  icon?: IconDrawing;
  testID?: string;
  accessibilityHint?: string;
  analyticsElement?: string;
  /** Makes the row a link. */
  onPress?: () => void;
  showCrossSellTag?: boolean;
};

export type ThumbnailStyles = {
  imageStyle?: ImageStyle;
  imageContainerStyle?: StyleProp<ViewStyle>;
};

type Props = Package & ThumbnailStyles & { applyBorderTop?: boolean };

const crossSellText = tv.vendra.clickablePortfolio.packageItemLabel;
const joinTexts = (...texts: (string | false | undefined)[]) => texts.filter(Boolean).join(', ');

export function PackageItem(props: Props) {
  const { heading, subtitle, showCrossSellTag, onPress, testID = 'package' } = props;
  const { colors } = useTheme();
  const details = <PackageItemDetails {...props} testID={testID} />;
  if (!onPress) return details;

  return (
    <PressableWithAnalytics
      accessible
      accessibilityRole="link"
      accessibilityLabel={labelOnPhones(
        joinTexts(heading, subtitle, showCrossSellTag && crossSellText),
      )}
      accessibilityHint={props.accessibilityHint}
      analyticsElement={props.analyticsElement}
      onPress={onPress}
      underlayColor={colors.grey5}
      testID={`clickable-portfolio-item-${testID}`}
    >
      {details}
    </PressableWithAnalytics>
  );
}

function PackageItemDetails({
  heading,
  subtitle,
  subtitleStyles,
  media,
  icon,
  onPress,
  showCrossSellTag,
  applyBorderTop = true,
  imageStyle,
  imageContainerStyle,
  testID,
}: Props) {
  const { colors } = useTheme();
  const styles = useThemedStyles(createStyles);
  const hidesThumbnail = useIsFontScaled(Platform.OS === 'android' ? 'large' : 'extraLarge');

  return (
    <View
      accessible={!onPress}
      accessibilityLabel={onPress ? undefined : labelOnPhones(joinTexts(heading, subtitle))}
      style={[styles.row, applyBorderTop && styles.ruled]}
      testID={`portfolio-item-${testID}`}
    >
      {(media || icon) && !hidesThumbnail && (
        <View
          aria-hidden
          style={[styles.thumbnail, imageContainerStyle]}
          testID={`${testID}-image-container`}
        >
          <Thumbnail media={media} icon={icon} imageStyle={imageStyle} />
        </View>
      )}
      <View style={styles.texts}>
        <Text
          type="display7"
          style={{ color: onPress ? colors.primaryNumber : colors.grey70 }}
          testID={`${testID}-heading`}
        >
          {heading}
        </Text>
        {!!subtitle && (
          <Text type="body3" style={subtitleStyles}>
            {subtitle}
          </Text>
        )}
        {showCrossSellTag && <Tag label={crossSellText} />}
      </View>
      {onPress && (
        <ChevronRight size={16} color={colors.primaryNumber} testID={`${testID}-chevron`} />
      )}
    </View>
  );
}

const createStyles = themed(({ colors, shadows, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m, padding: spacing.m },
  ruled: { borderTopWidth: 1, borderTopColor: colors.grey10 },
  thumbnail: { alignSelf: 'flex-start', borderRadius: spacing.xs, ...shadows.packageItemLogo },
  texts: { flex: 1, gap: spacing.xxs },
}));
