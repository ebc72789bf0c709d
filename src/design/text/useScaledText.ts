import type { StyleProp, TextStyle } from 'react-native';

type Limits = { allowFontScaling?: boolean; maxFontSizeMultiplier?: number | null };

/** Phones write text in the user's size by themselves. */
export const useScaledText = (style: StyleProp<TextStyle>, _limits?: Limits) => style;
