import { components } from 'config/copy/components';
import { useIsMotionReduced } from 'core/store/useIsMotionReduced';
import { DialogView } from 'design/focus';
import { ScreenModal } from 'design/focus/ScreenModal';
import { useSheetTop } from 'design/frames/SheetBoundary';
import { Cross, ThemedIcon } from 'design/icons';
import { PressableWithAnalytics, Section } from 'design/press';
import { LoadingSpinner } from 'design/spinners';
import { themed, useThemedStyles, useWindowSize } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { type ReactNode, useId, useRef, useState } from 'react';
import { Animated, Modal, Platform, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const SLIDE_DURATION = 250;

type Props = {
  displayModal: boolean;
  /** Called with false after the customer has closed the sheet. */
  setDisplayModal: (isDisplayed: boolean) => void;
  isLoading?: boolean;
  /** If true, the sheet also stays open above a screen that a link opens. */
  staysOnTop?: boolean;
  children?: ReactNode;
  testID?: string;
};

/** Renders a sheet that belongs to the current screen instead of a navigator. */
export function OverlayModal({
  displayModal,
  setDisplayModal,
  isLoading = false,
  staysOnTop = false,
  children,
  testID,
}: Props) {
  const SheetModal = staysOnTop ? Modal : ScreenModal;
  const styles = useThemedStyles(createStyles);
  const { height: windowHeight } = useWindowSize();
  // The modal fills the window even if it opens from an iPhone sheet, which has no top inset.
  const paddingTop = Math.max(useSafeAreaInsets().top, useSheetTop());
  const contentId = useId();
  const isMotionReduced = useIsMotionReduced();
  /** 0 if the sheet is below the screen, 1 if it is fully open. */
  const [rise] = useState(() => new Animated.Value(0));
  const isClosing = useRef(false);
  const translateY = rise.interpolate({ inputRange: [0, 1], outputRange: [windowHeight, 0] });

  // `useMove` would need the animation library. In browsers, that would delay every screen that can
  // show this sheet.
  const slideTo = (toValue: number) =>
    Animated.timing(rise, {
      toValue,
      duration: isMotionReduced ? 0 : SLIDE_DURATION,
      useNativeDriver: Platform.OS !== 'web',
    });
  const slideIn = () => {
    isClosing.current = false;
    slideTo(1).start();
  };
  const close = () => {
    if (isClosing.current) return;
    isClosing.current = true;
    slideTo(0).start(() => isClosing.current && setDisplayModal(false));
  };

  return (
    <SheetModal
      transparent
      visible={displayModal}
      onShow={slideIn}
      aria-labelledby={contentId}
      testID={testID}
    >
      <DialogView onEscape={close} style={styles.backdrop}>
        <View style={[styles.room, { paddingTop }]}>
          <Animated.View style={[styles.sheet, { transform: [{ translateY }] }]}>
            <Section name={sections.modalHeader}>
              <PressableWithAnalytics
                opacity
                accessibilityLabel={components.modalHeader.closeButton.accessibilityLabel}
                analyticsElement={elements.close}
                onPress={close}
                style={styles.cross}
                testID="close-modal-button"
              >
                <ThemedIcon Icon={Cross} size={24} testID="close-modal-icon" />
              </PressableWithAnalytics>
            </Section>
            <View id={contentId} style={styles.content}>
              {isLoading ? (
                <View style={styles.loading}>
                  <LoadingSpinner />
                </View>
              ) : (
                children
              )}
            </View>
          </Animated.View>
        </View>
      </DialogView>
    </SheetModal>
  );
}

const createStyles = themed(({ accessibility, borders, colors, spacing }) => ({
  backdrop: { flex: 1, backgroundColor: colors.translucentDark },
  room: { flex: 1, justifyContent: 'flex-end' },
  sheet: {
    maxHeight: '100%',
    borderRadius: borders.borderRadius.mediumCircle,
    backgroundColor: colors.white,
  },
  cross: { ...accessibility.touchableArea, alignSelf: 'flex-end', padding: spacing.s },
  content: { flexShrink: 1 },
  loading: { paddingTop: spacing.l, paddingBottom: spacing['6xl'] },
}));
