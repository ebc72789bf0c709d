import type { KeyboardEvent } from 'react';
import { View } from 'react-native';
import type { DialogViewProps } from './DialogView';
import { ringless } from './ringless';

/**
 * The whole of what opens above a screen. It takes the focus whenever its buttons do not have it,
 * because Escape would otherwise close the screen beneath.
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
  return <View {...view} {...keyboard} style={[style, ringless]} />;
}
