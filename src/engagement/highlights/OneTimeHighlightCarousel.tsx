import { useIsFocused, useNavigation } from '@react-navigation/native';
import { components } from 'config/copy/components';
import { useIsMotionReduced } from 'core/store/useIsMotionReduced';
import { IconCTA } from 'design/buttons';
import { Carousel } from 'design/carousel';
import { DialogView } from 'design/focus';
import { Cross } from 'design/icons';
import { themed, useThemedStyles } from 'design/theme';
import { useState } from 'react';
import { Modal, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FeatureHighlightItem } from './FeatureHighlightItem';
import type { SlidesParams } from './oneTimeHighlightCtas';
import { useOneTimeHighlight } from './useOneTimeHighlight';

/** Explains a feature in full-screen slides. */
export function OneTimeHighlightCarousel({ route }: { route: { params?: SlidesParams } }) {
  const { sections = [], currentHighlight: id = '' } = route.params ?? {};
  const styles = useThemedStyles(createStyles);
  const { top, bottom } = useSafeAreaInsets();
  const isMotionReduced = useIsMotionReduced();
  const navigation = useNavigation();
  const { dismissOneTimeHighlight, onCtaPress } = useOneTimeHighlight({ currentHighlight: id });
  const [isOpen, setIsOpen] = useState(true);
  // The modal would cover a screen that a link opens meanwhile.
  const isVisible = useIsFocused() && isOpen;

  function close() {
    // The modal calls `onDismiss` even if the app closed it, not the customer.
    if (!isVisible) return;
    dismissOneTimeHighlight();
    onCtaPress({ navigation });
    setIsOpen(false);
  }

  return (
    <Modal
      visible={isVisible}
      animationType={isMotionReduced ? 'none' : 'slide'}
      onDismiss={close}
      onRequestClose={close}
      aria-label={sections[0]?.gradientText}
    >
      <DialogView
        onEscape={close}
        style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}
      >
        <View style={[styles.corner, { top }]}>
          <IconCTA
            icon={Cross}
            accessibilityLabel={components.oneTimeHighlight.close}
            onPress={close}
            style={styles.cross}
            testID={`${id}-close-modal`}
          />
        </View>
        <Carousel
          data={sections}
          renderItem={({ item }) => (
            <FeatureHighlightItem slide={item} highlightId={id} onClose={close} />
          )}
          style={styles.slides}
          testID={`${id}-carousel`}
        />
      </DialogView>
    </Modal>
  );
}

const createStyles = themed(({ accessibility, colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  slides: { flex: 1, paddingBottom: spacing.m },
  corner: { position: 'absolute', right: 0, zIndex: 1, padding: spacing.sm },
  // The background keeps the icon visible on any picture.
  cross: { ...accessibility.touchableArea, borderRadius: 24, backgroundColor: colors.white },
}));
