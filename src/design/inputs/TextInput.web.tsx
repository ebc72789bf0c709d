// A browser's own field works there too, and forms stay free of 1 MB of gestures and movements.
import type { ComponentProps } from 'react';
import { TextInput as BrowserField, type TextStyle } from 'react-native';

const growing: TextStyle & { fieldSizing: string } = { fieldSizing: 'content' };

/** A field of several lines is as high as its text, as on phones. */
export const TextInput = ({ style, ...field }: ComponentProps<typeof BrowserField>) => (
  <BrowserField {...field} style={[field.multiline && growing, style]} />
);
