import { ButtonWithIcon } from 'design/buttons';
import type { IconDrawing } from 'design/icons';
import { Text } from 'design/text';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import type { ReactNode } from 'react';
import { View } from 'react-native';

type Props = {
  title?: string;
  /** The button is rendered only if `onPress` is set too. */
  buttonText?: string;
  buttonIcon?: IconDrawing;
  buttonAccessibilityLabel?: string;
  analyticsElement?: string;
  onPress?: () => void;
  /** Puts the button below the title if the font size is very large. */
  useFontScaling?: boolean;
  noChildrenItem?: ReactNode;
  children?: ReactNode;
};

/** Renders a list below a header with its title and an optional button. */
export function ListWrapper({
  title,
  buttonText,
  buttonIcon,
  buttonAccessibilityLabel,
  analyticsElement,
  onPress,
  useFontScaling = false,
  noChildrenItem,
  children,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const isStacked = useIsFontScaled('extraLarge') && useFontScaling;

  return (
    <View>
      <View style={[styles.header, isStacked && styles.stacked]}>
        <Text type="body1" accessibilityRole="header" aria-level={2} style={styles.title}>
          {title}
        </Text>
        {onPress && !!buttonText && (
          <ButtonWithIcon
            text={buttonText}
            textType="mediumBodyBlue18"
            leadingIcon={buttonIcon}
            accessibilityLabel={buttonAccessibilityLabel}
            analyticsElement={analyticsElement}
            onPress={onPress}
            testID="list-header-button"
          />
        )}
      </View>
      {children ?? noChildrenItem}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s,
    marginBottom: spacing.m,
  },
  stacked: { flexDirection: 'column', alignItems: 'flex-start' },
  title: { flexShrink: 1 },
}));
