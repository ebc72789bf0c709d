import { noFocusRing } from 'design/focus/noFocusRing';
import { type Frame, measureInApp, palette, useTheme } from 'design/theme';
import { type RefObject, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type HostInstance,
  Platform,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useCoverFocus } from './useCoverFocus';

export type CoverProps = {
  /** Screen readers read this text instead of the content. */
  text: string;
  /** The button that stays clear. If there is none in view, the cover shows a spinner. */
  button?: RefObject<HostInstance | null>;
  /** Blocks the content without dimming it. */
  isTransparent?: boolean;
};

/** Lies over the content of a frame while an action runs. */
export function Cover({ text, button, isTransparent = false }: CoverProps) {
  const { colors } = useTheme();
  const cover = useRef<View>(null);
  const [clear, setClear] = useState<Frame>();
  const [isButtonInView, setIsButtonInView] = useState(!!button);
  useCoverFocus(cover, button);

  const measure = () =>
    measureInApp(cover.current, (area) =>
      measureInApp(button?.current ?? null, (place) => {
        const top = place.top - area.top;
        const middle = top + place.height / 2;
        setClear({ ...place, left: place.left - area.left, top });
        setIsButtonInView(middle >= 0 && middle <= area.height);
      }),
    );
  const backgroundColor = isTransparent ? 'transparent' : colors.translucentWhite;

  return (
    <View
      ref={cover}
      accessible
      accessibilityLabel={text}
      accessibilityRole="text"
      // Browsers read a label only if the element has an ARIA role.
      role={Platform.OS === 'web' ? 'status' : undefined}
      aria-live="polite"
      tabIndex={-1}
      // Also called when the phone's keyboard closes, which moves the button.
      onLayout={measure}
      style={[StyleSheet.absoluteFill, noFocusRing]}
    >
      {isButtonInView ? (
        clear &&
        around(clear).map((rectangle, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: always the same four rectangles in the same order
          <View key={index} style={[styles.rectangle, rectangle, { backgroundColor }]} />
        ))
      ) : (
        <View style={[styles.spinner, { backgroundColor }]} testID="spinner-overlay">
          <ActivityIndicator aria-hidden color={palette.black} size="large" />
        </View>
      )}
    </View>
  );
}

/** Returns the rectangles above, beside and below a button. */
const around = ({ left, top, width, height }: Frame): ViewStyle[] => [
  { top: 0, left: 0, right: 0, height: Math.max(0, top) },
  { top, left: 0, width: left, height },
  { top, left: left + width, right: 0, height },
  { top: top + height, left: 0, right: 0, bottom: 0 },
];

const styles = StyleSheet.create({
  rectangle: { position: 'absolute' },
  spinner: { flex: 1, justifyContent: 'center' },
});
