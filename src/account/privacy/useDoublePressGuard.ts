import { useHasElapsed } from 'core/useHasElapsed';
import { StyleSheet } from 'react-native';

/** Longer than the pause between the two presses of a double press. */
export const DOUBLE_PRESS = 500;

/**
 * Returns a style that ignores touches for a moment after mounting. Otherwise, the second press of
 * a double press could answer a question that has only just appeared.
 */
export const useDoublePressGuard = () => !useHasElapsed(DOUBLE_PRESS) && styles.guarded;

const styles = StyleSheet.create({ guarded: { pointerEvents: 'box-only' } });
