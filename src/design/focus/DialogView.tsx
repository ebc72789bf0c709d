import type { ComponentPropsWithRef } from 'react';
import { View } from 'react-native';

export type DialogViewProps = ComponentPropsWithRef<typeof View> & { onEscape: () => void };

/** Root view of sheets and dialogs. Ignores `onEscape`, which only browsers need. */
export const DialogView = ({ onEscape: _, ...view }: DialogViewProps) => <View {...view} />;
