import { act, screen } from '@testing-library/react-native';
import { PanGestureHandler, State } from 'react-native-gesture-handler';

const flick = { translationX: 300, translationY: 600, velocityX: 900, velocityY: 900 };

/**
 * Moves a finger over an iPhone's screen, and waits until nothing moves any more. As on a phone, the
 * topmost card that accepts this direction follows the finger. Needs fake timers.
 */
export async function swipe(direction: 'down' | 'right') {
  const axis = direction === 'down' ? 'activeOffsetY' : 'activeOffsetX';
  const card = screen
    .UNSAFE_getAllByType(PanGestureHandler)
    .findLast(({ props }) => props.enabled && props[axis]);
  for (const state of [State.ACTIVE, State.END])
    act(() => card?.props.onHandlerStateChange({ nativeEvent: { ...flick, state } }));
  await act(() => jest.advanceTimersByTimeAsync(2000));
}
