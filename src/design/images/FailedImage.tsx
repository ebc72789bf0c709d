import { ImageOff, ThemedIcon } from 'design/icons';
import { View, type ViewProps } from 'react-native';

/** Stands where a picture could not be loaded. */
export const FailedImage = (view: ViewProps) => (
  <View accessible accessibilityRole="image" {...view} />
);

export const FailedImageIcon = () => <ThemedIcon Icon={ImageOff} size={32} />;
