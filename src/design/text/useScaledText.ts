import type { StyleProp, TextStyle } from 'react-native';

type Limits = { allowFontScaling?: boolean; maxFontSizeMultiplier?: number | null };

/** A no-op on phones, where the operating system scales text to the user's size. */
export const useScaledText = (style: StyleProp<TextStyle>, _limits?: Limits) => style;
