import { components } from 'config/copy/components';
import { Refresh, ThemedIcon } from 'design/icons';
import { PressableWithAnalytics } from 'design/press';
import { LoadingSpinner } from 'design/spinners/LoadingSpinner';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import type { ComponentProps } from 'react';
import { type RefreshControl as PhoneRefreshControl, View } from 'react-native';

type Props = ComponentProps<typeof PhoneRefreshControl>;

/** Nobody pulls with a mouse or a keyboard, so browsers get a button above the scroll view. */
export function RefreshControl({
  enabled = true,
  refreshing,
  onRefresh,
  style,
  testID,
  children,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const isResting = refreshing || !enabled;
  return (
    <View style={style}>
      <PressableWithAnalytics
        accessibilityState={{ busy: refreshing }}
        analyticsElement="refresh"
        disabled={isResting}
        onPress={onRefresh}
        opacity
        style={styles.button}
        testID={testID}
      >
        {refreshing ? (
          <LoadingSpinner />
        ) : (
          <ThemedIcon Icon={Refresh} size={20} state={isResting ? 'disabled' : 'iconPrimary'} />
        )}
        <Text type="mediumBodyBlue16" style={isResting && styles.resting}>
          {components.refreshControl.text}
        </Text>
      </PressableWithAnalytics>
      {children}
    </View>
  );
}

const createStyles = themed(({ accessibility, colors, spacing }) => ({
  button: {
    ...accessibility.touchableArea,
    flexDirection: 'row',
    alignSelf: 'center',
    gap: spacing.s,
    paddingHorizontal: spacing.m,
  },
  resting: { color: colors.disabled },
}));
