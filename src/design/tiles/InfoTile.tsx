import { Help, type IconDrawing, type IconState, ThemedIcon } from 'design/icons';
import { PressableWithAnalytics, type PressableWithAnalyticsProps } from 'design/press';
import { Text } from 'design/text';
import { type TextVariant, themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import type { StyleProp, ViewStyle } from 'react-native';
import { IconText } from './IconText';

type Props = Pick<PressableWithAnalyticsProps, 'onPress' | 'analyticsElement' | 'testID'> & {
  text: string;
  textType?: TextVariant;
  icon?: IconDrawing;
  iconSize?: number;
  /** Shown at the end of the row. */
  secondIcon?: IconDrawing;
  iconState?: IconState;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Renders a link on a light panel, usually to a help page. */
export function InfoTile({
  text,
  textType = 'link',
  icon = Help,
  iconSize,
  secondIcon,
  iconState = 'iconPrimary',
  containerStyle,
  ...pressable
}: Props) {
  const styles = useThemedStyles(createStyles);
  const isTextVeryLarge = useIsFontScaled('extraLarge');
  return (
    <PressableWithAnalytics {...pressable} style={[styles.tile, containerStyle]}>
      {isTextVeryLarge ? (
        <Text type={textType}>{text}</Text>
      ) : (
        <>
          <IconText
            text={text}
            textType={textType}
            icon={icon}
            iconSize={iconSize}
            iconState={iconState}
            style={[styles.iconText, secondIcon && styles.besideIcon]}
          />
          {secondIcon && (
            <ThemedIcon Icon={secondIcon} size={24} state={iconState} testID="second-icon" />
          )}
        </>
      )}
    </PressableWithAnalytics>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spacing.m,
    borderRadius: borders.borderRadius.regular,
    backgroundColor: colors.grey5,
  },
  iconText: { flexShrink: 1, padding: 0 },
  besideIcon: { width: '80%' },
}));
