import type { ComponentPropsWithRef } from 'react';
import { View } from 'react-native';

export type DialogViewProps = ComponentPropsWithRef<typeof View> & { onEscape: () => void };

/** The whole of what opens above a screen. Phones have a back button or gesture of their own. */
export const DialogView = ({ onEscape: _, ...view }: DialogViewProps) => <View {...view} />;
