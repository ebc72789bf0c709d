import type { ComponentProps } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';

/**
 * Renders a row of a FlashList.
 *
 * Workaround: the list throws an error if it has become shorter before a row is measured, which
 * happens while a customer types a search. Remove once the list ignores such rows.
 */
export function ListRow({ onLayout, ...view }: ComponentProps<typeof View>) {
  function measure(event: LayoutChangeEvent) {
    try {
      onLayout?.(event);
    } catch (error) {
      if (!String(error).includes('not enough layouts')) throw error;
    }
  }
  return <View {...view} onLayout={measure} />;
}
