import { straightenQuotes } from 'helpers/text';

/** Returns the props of a field that accepts only ASCII characters. */
export const asciiField = (onChangeText: (text: string) => void) =>
  ({
    // An iPhone's default keyboard types curly quotation marks, and turns two hyphens into a dash.
    keyboardType: 'ascii-capable',
    // Dictated and pasted texts can still contain curly quotation marks.
    onChangeText: (text: string) => onChangeText(straightenQuotes(text)),
  }) as const;
