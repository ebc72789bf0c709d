import { DialogView } from 'design/focus';
import { type Frame, useTheme, useWindowSize } from 'design/theme';
import { noop } from 'helpers/values';
import { type ReactNode, useState } from 'react';
import { Modal, Platform, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { dimAround } from './dimAround';

type Props = {
  /** Screen readers read this text instead of the screen. */
  text: string;
  isTransparent: boolean;
  /** Position of the button that stays uncovered. Undefined until it has been measured. */
  button?: Frame;
  /** Called on Android's back button or Escape, which otherwise do nothing. */
  onRequestClose?: () => void;
  /** Rendered over the whole window, including the system bars. */
  children?: ReactNode;
};

/** Blocks all touches and keys while an action runs. */
export function ScreenCover({ text, isTransparent, button, onRequestClose, children }: Props) {
  const { colors } = useTheme();
  const { height: windowHeight } = useWindowSize();
  const [inset, setInset] = useState(0);

  const rectangles = button ? dimAround({ ...button, top: button.top - inset }, windowHeight) : [];
  const backgroundColor = isTransparent ? 'transparent' : colors.translucentWhite;

  return (
    <Modal transparent aria-label={text} onRequestClose={onRequestClose}>
      <DialogView onEscape={noop} style={styles.fill}>
        <SafeAreaView
          accessible
          accessibilityLabel={text}
          accessibilityRole="text"
          // Browsers read a label only if the element has an ARIA role.
          role={Platform.OS === 'web' ? 'status' : undefined}
          style={styles.fill}
        >
          <View onLayout={({ nativeEvent }) => setInset(nativeEvent.layout.y)} style={styles.fill}>
            {rectangles.map((rectangle, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: always the same six rectangles in the same order
              <View key={index} style={[styles.rectangle, rectangle, { backgroundColor }]} />
            ))}
          </View>
        </SafeAreaView>
        {children}
      </DialogView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  rectangle: { position: 'absolute' },
});
