import type { AccessibilityProps } from 'react-native';

type Flags = Pick<
  AccessibilityProps,
  'accessibilityState' | 'accessibilityElementsHidden' | 'importantForAccessibility'
>;

/** States and hidden flags in the words that both phones and browsers understand. */
export const toAria = ({
  accessibilityState: { busy, checked, disabled, expanded, selected } = {},
  accessibilityElementsHidden,
  importantForAccessibility,
}: Flags) => ({
  'aria-busy': busy,
  'aria-checked': checked,
  'aria-disabled': disabled,
  'aria-expanded': expanded,
  'aria-selected': selected,
  importantForAccessibility,
  'aria-hidden':
    accessibilityElementsHidden || importantForAccessibility === 'no-hide-descendants' || undefined,
});
