// A browser's own field works there too, and forms stay free of 1 MB of gestures and movements.
import type { ComponentProps } from 'react';
import { TextInput as BrowserField, type TextStyle } from 'react-native';

/** A field of several lines is as high as its text, as on phones. */
const growing: TextStyle & { fieldSizing: string } = { fieldSizing: 'content' };

/** A field keeps all keys to itself, but Escape is meant for the screen around it. */
function passEscapeOn(press: unknown) {
  if (!(press instanceof KeyboardEvent) || press.key !== 'Escape' || press.isComposing) return;
  if (!(press.target instanceof Element)) return;
  press.target.parentElement?.dispatchEvent(new KeyboardEvent(press.type, press));
  // Or the same press would close the alert that it has just opened.
  press.preventDefault();
}

export const TextInput = ({ style, onKeyPress, ...field }: ComponentProps<typeof BrowserField>) => (
  <BrowserField
    {...field}
    onKeyPress={(event) => {
      onKeyPress?.(event);
      passEscapeOn(event.nativeEvent);
    }}
    style={[field.multiline && growing, style]}
  />
);
