import type { AccessibilityProps } from 'react-native';

type Flags = Pick<
  AccessibilityProps,
  'accessibilityState' | 'accessibilityElementsHidden' | 'importantForAccessibility'
>;

/** Converts accessibility props to ARIA props, which phones and browsers both support. */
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
