import { useNavigation } from '@react-navigation/native';
import { setAccessibilityFocus } from 'design/focus';
import { ringless } from 'design/focus/ringless';
import { type PropsWithChildren, useEffect, useRef } from 'react';
import { View } from 'react-native';

/** A heading that may appear without a press. Screen readers and the keyboard are taken to it. */
export function Announced({ children }: PropsWithChildren) {
  const navigation = useNavigation();
  const heading = useRef<View>(null);

  useEffect(() => {
    if (navigation.isFocused()) setAccessibilityFocus(heading);
  }, [navigation]);

  return (
    <View ref={heading} accessible accessibilityRole="header" aria-level={2} style={ringless}>
      {children}
    </View>
  );
}
