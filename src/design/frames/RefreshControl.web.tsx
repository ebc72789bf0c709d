import { components } from 'config/copy/components';
import { Refresh, ThemedIcon } from 'design/icons';
import { PressableWithAnalytics } from 'design/press';
import { LoadingSpinner } from 'design/spinners/LoadingSpinner';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import {
  type ComponentProps,
  cloneElement,
  type PropsWithChildren,
  type ReactElement,
} from 'react';
import type { RefreshControl as PhoneRefreshControl } from 'react-native';

type Props = ComponentProps<typeof PhoneRefreshControl>;

/** Renders a refresh button, because a mouse or keyboard cannot pull to refresh. */
export function RefreshControl({ enabled = true, refreshing, onRefresh, testID, children }: Props) {
  const styles = useThemedStyles(createStyles);
  const isDisabled = refreshing || !enabled;
  const button = (
    <PressableWithAnalytics
      accessibilityState={{ busy: refreshing }}
      analyticsElement="refresh"
      disabled={isDisabled}
      onPress={onRefresh}
      opacity
      style={styles.button}
      testID={testID}
    >
      {refreshing ? (
        <LoadingSpinner />
      ) : (
        <ThemedIcon Icon={Refresh} size={20} state={isDisabled ? 'disabled' : 'iconPrimary'} />
      )}
      <Text type="mediumBodyBlue16" style={isDisabled && styles.disabledText}>
        {components.refreshControl.text}
      </Text>
    </PressableWithAnalytics>
  );
  // `ScrollView` passes itself as the child of its refresh control.
  const scrollView = children as ReactElement<PropsWithChildren>;
  return cloneElement(scrollView, undefined, button, scrollView.props.children);
}

const createStyles = themed(({ accessibility, colors, spacing }) => ({
  button: {
    ...accessibility.touchableArea,
    flexDirection: 'row',
    alignSelf: 'center',
    gap: spacing.s,
    paddingHorizontal: spacing.m,
  },
  disabledText: { color: colors.disabled },
}));
