import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLocationName } from 'core/dataLayer/useLocationName';
import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSectionCtx } from './AnalyticsSectionProvider';
import { useDataRefetchCtx } from './DataRefetchProvider';
import { onPressWithAnalytics } from './onPressWithAnalytics';
import { Pressable } from './Pressable';
import { pressInBrowser } from './pressInBrowser';
import { toAria } from './toAria';

export type PressableWithAnalyticsProps = Omit<
  ComponentProps<typeof Pressable>,
  'onPress' | 'onLongPress' | 'style'
> & {
  onPress?: () => void;
  onLongPress?: () => void;
  analyticsElement?: string;
  /** The element's position within its section, starting at 1. */
  analyticsPosition?: number;
  /** Leaves the test id out of reports, because it contains personal data. */
  isTestIDPII?: boolean;
  /** Dims the element while it is pressed. */
  opacity?: boolean;
  /** Fills the element with this colour while it is pressed, instead of dimming it. */
  underlayColor?: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * How long a press may last on an element without a long press action, in milliseconds. The default
 * is half a second, but some people cannot lift their finger that soon.
 */
const LONGEST_PRESS = 2000;

/** The base of all pressable elements. Tracks each press and then runs its action. */
export function PressableWithAnalytics({
  onPress,
  onLongPress,
  analyticsElement,
  analyticsPosition,
  isTestIDPII = false,
  opacity = false,
  underlayColor,
  style,
  accessibilityRole,
  accessibilityState,
  accessibilityElementsHidden,
  importantForAccessibility,
  testID,
  ...rest
}: PressableWithAnalyticsProps) {
  const { section, trackSectionAction } = useSectionCtx();
  const { emitEvent } = useDataLayer();
  const refetchData = useDataRefetchCtx();
  const navLocation = useLocationName('pressable');

  const trackAndRun = (onPressCallback?: () => void) => () =>
    onPressWithAnalytics({
      onPressCallback,
      trackSectionAction,
      analyticsElement,
      analyticsPosition,
      analyticsDescription: accessibilityRole,
      emitEvent,
      section,
      navLocation,
      testID: isTestIDPII ? undefined : testID,
      refetchData,
    });

  return (
    <Pressable
      {...toAria({ accessibilityState, accessibilityElementsHidden, importantForAccessibility })}
      delayLongPress={onLongPress ? undefined : LONGEST_PRESS}
      {...rest}
      {...pressInBrowser(accessibilityRole)}
      accessibilityRole={accessibilityRole ?? 'button'}
      testID={testID}
      onPress={trackAndRun(onPress)}
      // Usually set even without an action, because a long press must not trigger `onPress`. If both
      // actions are the same, a press of any length runs it when the finger lifts. Until then, the
      // customer can still scroll: some rest a finger on a card while they read.
      onLongPress={onLongPress && onLongPress === onPress ? undefined : trackAndRun(onLongPress)}
      style={({ pressed }) =>
        underlayColor
          ? [style, { opacity: 1 }, pressed && { backgroundColor: underlayColor }]
          : [{ opacity: opacity && pressed ? 0.5 : 1 }, style]
      }
    />
  );
}
