export {
  ACCESSIBILITY_FOCUS_DELAY_TIME,
  AccessibilityFocusContext,
  AccessibilityFocusProvider,
} from './AccessibilityFocusProvider';
export { setAccessibilityFocus } from './setAccessibilityFocus';
