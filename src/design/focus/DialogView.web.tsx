import type { KeyboardEvent } from 'react';
import { View } from 'react-native';
import type { DialogViewProps } from './DialogView';
import { noFocusRing } from './noFocusRing';

/**
 * Root view of sheets and dialogs. It can take the focus, because Escape would otherwise close the
 * screen underneath when no button has the focus.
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
