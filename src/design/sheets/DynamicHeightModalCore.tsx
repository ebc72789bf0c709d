import { DialogView } from 'design/focus';
import { scrollByKeys } from 'design/frames/scrollByKeys';
import { Coverable, useCovers } from 'design/spinners/Coverable';
import { themed, useThemedStyles, useWindowSize } from 'design/theme';
import { type ReactNode, useId, useRef } from 'react';
import { Platform, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import {
  type SheetMovements,
  useDynamicHeightModalAnimation,
} from './useDynamicHeightModalAnimation';
import { useDynamicHeightModalCore } from './useDynamicHeightModalCore';
import { useSheetFocus } from './useSheetFocus';

export type SheetActions = { closePanel: () => void };

export type DynamicHeightModalCoreProps = SheetMovements & {
  /** Rendered below the grab bar. The element with `titleId` labels the sheet. */
  header?: (actions: SheetActions & { titleId: string }) => ReactNode;
  children?: ReactNode | ((actions: SheetActions) => ReactNode);
  /** Called each time the sheet's height changes. */
  onLayout?: (panelHeight: number) => void;
  /** Called when the sheet has slid down, before its navigator closes. */
  onMinimisedEnd?: () => void;
  /** Set this if the content scrolls by itself. The content then gets all the available height. */
  isFromDynamicWebViewModal?: boolean;
  /** Keeps the content above the tab bar. */
  shouldOffsetTabNavigator?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  /** Label for screen readers, for a sheet that may have no title. */
  accessibilityLabel?: string;
  testID?: string;
};

// On Android, the navigator dims the screen underneath.
const drawsDimming = Platform.OS !== 'android';

// With `hidden`, browsers scroll the screen if a button takes the focus while the sheet is still
// sliding up.
const cutOff = (Platform.OS === 'web' ? 'clip' : 'hidden') as 'hidden';

/** Renders a sheet that is as high as its content and can be dragged down to close it. */
export function DynamicHeightModalCore({
  header,
  children,
  onLayout,
  onMinimisedEnd,
  isFromDynamicWebViewModal = false,
  shouldOffsetTabNavigator = false,
  contentStyle,
  accessibilityLabel,
  testID,
  ...movements
}: DynamicHeightModalCoreProps) {
  const styles = useThemedStyles(createStyles);
  const { height: windowHeight } = useWindowSize();
  const { bottomSpace, maximum, visibleHeight, measurePanel, measureHeader, leaveNavigator } =
    useDynamicHeightModalCore({ onLayout, onMinimisedEnd, shouldOffsetTabNavigator });
  const { lift, dimming, contentOpacity, drag, minimise } = useDynamicHeightModalAnimation({
    ...movements,
    visibleHeight,
    onMinimised: leaveNavigator,
  });
  const dimmed = useAnimatedStyle(() => ({ opacity: dimming.get() }));
  const lifted = useAnimatedStyle(() => ({ transform: [{ translateY: -lift.get() }] }));
  const faded = useAnimatedStyle(() => ({ opacity: contentOpacity.get() }));

  const actions = { closePanel: minimise };
  const screen = useRef<View>(null);
  const titleId = useId();
  useSheetFocus(screen);
  const covers = useCovers();

  const content = typeof children === 'function' ? children(actions) : children;

  return (
    <DialogView
      ref={screen}
      role="dialog"
      aria-modal
      aria-labelledby={titleId}
      aria-label={accessibilityLabel}
      onEscape={minimise}
      style={styles.screen}
      testID={testID}
    >
      {drawsDimming && <Animated.View style={[styles.dimming, dimmed]} />}
      <Animated.View style={[styles.sheet, lifted]}>
        <View
          onLayout={measurePanel}
          style={{ maxHeight: maximum.sheet, paddingBottom: bottomSpace }}
          testID="dynamic-height-modal-panel"
        >
          <View onLayout={measureHeader} style={styles.header} testID="dynamic-height-modal-header">
            <GestureDetector gesture={drag}>
              <View style={styles.grabArea}>
                <View style={styles.grabBar} />
              </View>
            </GestureDetector>
            {header?.({ ...actions, titleId })}
          </View>
          <Coverable {...covers} style={styles.coverable}>
            {isFromDynamicWebViewModal ? (
              <Animated.View
                style={[styles.content, { height: maximum.content }, contentStyle, faded]}
                testID="dynamic-height-modal-panel-content"
              >
                {content}
              </Animated.View>
            ) : (
              <ScrollView
                {...scrollByKeys}
                keyboardShouldPersistTaps="handled"
                style={[styles.content, contentStyle]}
                testID="dynamic-height-modal-panel-content"
              >
                {content}
              </ScrollView>
            )}
          </Coverable>
        </View>
        {/* Fills the space below the sheet while the sheet is dragged up or shrinks. */}
        <View style={{ height: windowHeight }} />
      </Animated.View>
    </DialogView>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  screen: { flex: 1, overflow: cutOff },
  dimming: { position: 'absolute', inset: 0, backgroundColor: colors.translucentDark },
  sheet: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    overflow: 'hidden',
    borderTopLeftRadius: spacing.sm,
    borderTopRightRadius: spacing.sm,
    backgroundColor: colors.mainBackground,
  },
  header: { minHeight: spacing.l },
  grabArea: { height: spacing.ml, alignItems: 'center', justifyContent: 'center' },
  grabBar: {
    width: 100,
    height: spacing.xs,
    borderRadius: borders.borderRadius.regular,
    backgroundColor: colors.grey20,
  },
  coverable: { flexShrink: 1 },
  content: { flexGrow: 0, paddingTop: spacing.s, backgroundColor: colors.modalBackground },
}));
