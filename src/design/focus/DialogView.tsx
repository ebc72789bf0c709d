import type { ComponentPropsWithRef } from 'react';
import { View } from 'react-native';

export type DialogViewProps = ComponentPropsWithRef<typeof View> & { onEscape: () => void };

/** Root view of sheets and dialogs. Phones have a back button instead of the Escape key. */
export const DialogView = ({ onEscape: _, ...view }: DialogViewProps) => <View {...view} />;
