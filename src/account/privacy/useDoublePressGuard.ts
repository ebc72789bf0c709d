import { useHasElapsed } from 'core/useHasElapsed';
import { StyleSheet } from 'react-native';

/** Longer than the pause between the two presses of a double press. */
export const DOUBLE_PRESS = 500;

/**
 * Returns a style that ignores touches at first. The second of two quick presses would otherwise
 * answer a question that has just appeared under the finger.
 */
export const useDoublePressGuard = () => !useHasElapsed(DOUBLE_PRESS) && styles.guarded;

const styles = StyleSheet.create({ guarded: { pointerEvents: 'box-only' } });
