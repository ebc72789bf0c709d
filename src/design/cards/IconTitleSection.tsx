import { type IconDrawing, type IconState, ThemedIcon } from 'design/icons';
import { Text } from 'design/text';
import { type TextVariant, themed, useThemedStyles } from 'design/theme';
import { decodeCorvUnicodeString } from 'helpers/text';
import { isNotEmpty } from 'helpers/values';
import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';

export type IconTitleSectionProps = {
  title: string;
  titleType?: TextVariant;
  subtitle?: string;
  subtitleType?: TextVariant;
  subtitleColor?: ColorValue;
  icon?: IconDrawing;
  iconColor?: IconState;
  iconSize?: number;
  /** A device icon with a status badge. Replaces `icon`. */
  iconWithStatus?: ReactNode;
  image?: ReactNode;
  disclosureIcon?: IconDrawing;
  chevronState?: IconState;
  chevronSize?: number;
  lozenge?: ReactNode;
  maxFontSizeMultiplier?: number;
  /** Keeps the title and subtitle out of session recordings. */
  isTitlePII?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  iconTestID?: string;
  titleTestID?: string;
  subtitleTestID?: string;
  disclosureIconTestID?: string;
};

/** Renders a row with an icon and titles. The icon at the end shows what a press does. */
export function IconTitleSection({
  title,
  titleType = 'body1',
  subtitle,
  subtitleType = 'body2',
  subtitleColor,
  icon,
  iconColor,
  iconSize = 32,
  iconWithStatus,
  image,
  disclosureIcon,
  chevronState = 'iconPrimary',
  chevronSize = 24,
  lozenge,
  maxFontSizeMultiplier,
  isTitlePII,
  style,
  testID,
  iconTestID,
  titleTestID,
  subtitleTestID,
  disclosureIconTestID,
}: IconTitleSectionProps) {
  const styles = useThemedStyles(createStyles);
  const text = { maxFontSizeMultiplier, isPII: isTitlePII };

  return (
    <View style={[styles.row, style]} testID={testID}>
      {iconWithStatus ? (
        <View style={styles.icon}>{iconWithStatus}</View>
      ) : (
        icon && (
          <ThemedIcon
            Icon={icon}
            size={iconSize}
            state={iconColor}
            viewStyle={styles.icon}
            testID={iconTestID}
          />
        )
      )}
      {image && <View style={styles.image}>{image}</View>}
      <View
        style={[
          styles.titles,
          !!iconWithStatus && styles.afterStatus,
          disclosureIcon && styles.beforeIcon,
        ]}
      >
        <Text {...text} type={titleType} testID={titleTestID}>
          {decodeCorvUnicodeString(title)}
        </Text>
        {isNotEmpty(subtitle) && (
          <Text
            {...text}
            type={subtitleType}
            style={[styles.subtitle, subtitleColor && { color: subtitleColor }]}
            testID={subtitleTestID}
          >
            {subtitle}
          </Text>
        )}
        {lozenge}
      </View>
      {disclosureIcon && (
        <ThemedIcon
          Icon={disclosureIcon}
          size={chevronSize}
          state={chevronState}
          testID={disclosureIconTestID}
        />
      )}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  icon: { marginRight: spacing.m },
  image: { justifyContent: 'center', height: spacing['2xl'], marginRight: spacing.sm },
  titles: { flex: 1, justifyContent: 'center' },
  afterStatus: { marginLeft: spacing.m },
  beforeIcon: { marginRight: spacing.m },
  subtitle: { marginTop: spacing.s },
}));
