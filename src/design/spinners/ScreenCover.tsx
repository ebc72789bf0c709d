import { DialogView } from 'design/focus';
import { type Frame, useTheme, useWindowSize } from 'design/theme';
import { noop } from 'helpers/values';
import { type ReactNode, useState } from 'react';
import { Modal, Platform, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { dimAround } from './dimAround';

type Props = {
  /** What screen readers say in place of the screen. */
  text: string;
  isTransparent: boolean;
  /** The button that stays clear, in the window; absent until it has been measured. */
  button?: Frame;
  /** Answers Android's back button and Escape, which otherwise do nothing. */
  onRequestClose?: () => void;
  /** Lies over the whole window, the system's bars included. */
  children?: ReactNode;
};

/** Takes every touch and key while an action runs. */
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
          // Browsers speak a label only of what has a role that they know.
          role={Platform.OS === 'web' ? 'status' : undefined}
          style={styles.fill}
        >
          <View onLayout={({ nativeEvent }) => setInset(nativeEvent.layout.y)} style={styles.fill}>
            {rectangles.map((rectangle, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the same six, in the same order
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
