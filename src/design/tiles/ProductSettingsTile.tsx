import { ChevronRight, ThemedIcon } from 'design/icons';
import { PressableWithAnalytics } from 'design/press';
import { Text } from 'design/text';
import {
  type GradientName,
  type SpacingStep,
  spacingScale,
  type TextVariant,
  themed,
  useFontScale,
  useThemedStyles,
} from 'design/theme';
import { isNotEmpty } from 'helpers/values';
import { type ComponentProps, isValidElement, type ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TilePicture } from './TilePicture';

type Props = {
  title: string;
  titleTextType?: TextVariant;
  subtitle?: string;
  subtitleTextType?: TextVariant;
  image?: ReactElement | { uri?: string };
  resizeMode?: ComponentProps<typeof TilePicture>['resizeMode'];
  /** Shows a placeholder if there is no image. */
  showFallbackImage?: boolean;
  /** Fills the image's shape with a gradient. */
  gradientStyle?: GradientName;
  /** The size of the chevron. */
  iconSize?: number;
  onPress?: () => void;
  accessibilityHint?: string;
  paddingVertical?: SpacingStep;
  paddingHorizontal?: SpacingStep;
  marginVertical?: SpacingStep;
  /** The margin around the image and the chevron. */
  marginHorizontal?: SpacingStep;
  viewStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  /** Also used as the tile's analytics name. */
  testID?: string;
};

/** Renders a row that opens a setting. */
export function ProductSettingsTile({
  title,
  titleTextType = 'body2',
  subtitle,
  subtitleTextType = 'body3',
  image,
  resizeMode,
  showFallbackImage = true,
  gradientStyle,
  iconSize = 24,
  onPress,
  accessibilityHint,
  paddingVertical = 'l',
  paddingHorizontal,
  marginVertical = 'm',
  marginHorizontal = 'sm',
  viewStyle,
  textContainerStyle,
  testID,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const isTextVeryLarge = useFontScale() >= 1.5;
  const gap = { marginHorizontal: spacingScale[marginHorizontal] };
  const isDrawing = isValidElement(image);
  const picture = isDrawing ? image : image?.uri;

  return (
    <PressableWithAnalytics
      accessible
      accessibilityRole="button"
      accessibilityHint={accessibilityHint}
      analyticsElement={testID}
      onPress={onPress}
      style={[
        styles.tile,
        !isTextVeryLarge && styles.centred,
        {
          paddingVertical: spacingScale[paddingVertical],
          marginVertical: spacingScale[marginVertical],
        },
        paddingHorizontal && { paddingHorizontal: spacingScale[paddingHorizontal] },
      ]}
      testID={testID}
    >
      {(picture || showFallbackImage) && (
        <View style={[styles.image, !isDrawing && gap, viewStyle]}>
          <TilePicture
            picture={picture}
            gradientStyle={gradientStyle}
            resizeMode={resizeMode}
            style={styles.picture}
            testID={`${testID}-img`}
          />
        </View>
      )}
      <View style={[styles.texts, textContainerStyle]}>
        <Text type={subtitle ? titleTextType : 'body2'} testID={`${testID}-title`}>
          {title}
        </Text>
        {isNotEmpty(subtitle) && (
          <Text
            type={subtitleTextType}
            numberOfLines={isTextVeryLarge ? undefined : 2}
            testID={`${testID}-subtitle`}
          >
            {subtitle}
          </Text>
        )}
      </View>
      <ThemedIcon
        Icon={ChevronRight}
        size={iconSize}
        viewStyle={[styles.chevron, gap, !showFallbackImage && styles.atEdge]}
        testID={`${testID}-chevron`}
      />
    </PressableWithAnalytics>
  );
}

const createStyles = themed(({ borders, colors, shadows, spacing }) => ({
  tile: {
    flex: 1,
    minHeight: 'auto',
    flexDirection: 'row',
    borderRadius: borders.borderRadius.regular,
    ...shadows.tile,
    backgroundColor: colors.cardPrimaryBackground,
  },
  centred: { alignItems: 'center' },
  image: { justifyContent: 'center', height: 40, marginHorizontal: spacing.sm },
  picture: { width: 40, height: 40 },
  texts: { flex: 1, justifyContent: 'center' },
  chevron: { alignSelf: 'center' },
  atEdge: { marginRight: 0 },
}));
