import type { ComponentProps } from 'react';
import { TextInput as BrowserField, type TextStyle } from 'react-native';

/**
 * Makes a multi-line field as high as its text, as on phones. Browsers that cannot do this, such as
 * Firefox, show `numberOfLines` and scroll.
 */
const growing: TextStyle & { fieldSizing: string } = { fieldSizing: 'content' };

/** Forwards Escape to the surrounding screen, because the text field stops all key events. */
function passEscapeOn(press: unknown) {
  if (!(press instanceof KeyboardEvent) || press.key !== 'Escape' || press.isComposing) return;
  if (!(press.target instanceof Element)) return;
  press.target.parentElement?.dispatchEvent(new KeyboardEvent(press.type, press));
  // Mark the key press as handled. Otherwise, it would also close the alert that it has just
  // opened.
  press.preventDefault();
}

export const TextInput = ({ style, onKeyPress, ...field }: ComponentProps<typeof BrowserField>) => (
  <BrowserField
    numberOfLines={1}
    {...field}
    onKeyPress={(event) => {
      onKeyPress?.(event);
      passEscapeOn(event.nativeEvent);
    }}
    style={[field.multiline && growing, style]}
  />
);
