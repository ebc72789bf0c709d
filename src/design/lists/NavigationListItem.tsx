import { ChevronRight, ThemedIcon } from 'design/icons';
import { PressableWithAnalytics, type PressableWithAnalyticsProps } from 'design/press';
import { Text } from 'design/text';
import { type TextVariant, themed, useTheme, useThemedStyles } from 'design/theme';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export type NavigationListItemProps = Pick<
  PressableWithAnalyticsProps,
  | 'accessibilityHint'
  | 'accessibilityLabel'
  | 'accessibilityRole'
  | 'analyticsElement'
  | 'onPress'
  | 'testID'
> & {
  title: string;
  textType?: TextVariant;
  /** Keeps the title out of session recordings. */
  isTitlePII?: boolean;
  viewStyle?: StyleProp<ViewStyle>;
  /** Rendered after the title. Links show a chevron by default. */
  children?: ReactNode;
};

/** Renders one row of a menu. */
export function NavigationListItem({
  title,
  textType = 'body1',
  isTitlePII = false,
  viewStyle,
  accessibilityRole = 'link',
  children = accessibilityRole === 'link' && <ThemedIcon Icon={ChevronRight} size={24} />,
  ...pressable
}: NavigationListItemProps) {
  const styles = useThemedStyles(createStyles);
  const { colors } = useTheme();

  return (
    <PressableWithAnalytics
      {...pressable}
      accessibilityRole={accessibilityRole}
      underlayColor={colors.grey5}
      style={[styles.row, viewStyle]}
    >
      <View style={styles.title}>
        <Text type={textType} isPII={isTitlePII}>
          {title}
        </Text>
      </View>
      {children}
    </PressableWithAnalytics>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    padding: spacing.l,
    backgroundColor: colors.white,
    ...borders.navTile,
  },
  title: { flex: 1 },
}));
