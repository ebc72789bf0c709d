export {
  ACCESSIBILITY_FOCUS_DELAY_TIME,
  AccessibilityFocusProvider,
} from './AccessibilityFocusProvider';
export { DialogView } from './DialogView';
export { setAccessibilityFocus } from './setAccessibilityFocus';
