import type { KeyboardEvent } from 'react';
import { View } from 'react-native';
import type { DialogViewProps } from './DialogView';
import { noFocusRing } from './noFocusRing';

/**
 * Root view of sheets and dialogs. The view itself can take the focus, so that it receives the
 * Escape key even if no button has the focus. Otherwise, Escape would close the screen underneath.
 */
export function DialogView({ onEscape, style, ...view }: DialogViewProps) {
  const keyboard = {
    tabIndex: -1,
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== 'Escape' || event.defaultPrevented) return;
      event.preventDefault();
      onEscape();
    },
  } as const;
  return <View {...view} {...keyboard} style={[style, noFocusRing]} />;
}
