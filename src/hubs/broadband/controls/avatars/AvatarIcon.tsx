import { tabStop } from 'design/choices/moveByArrows';
import { setAccessibilityFocus } from 'design/focus';
import { CachedImage } from 'design/images';
import { PressableWithAnalytics } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { useRef } from 'react';
import type { View } from 'react-native';

type Props = { uri: string; label: string; selected: boolean; isTabStop: boolean; onPress(): void };

/** Renders one avatar to choose. The selected avatar is larger and has a ring. */
export function AvatarIcon({ uri, label, selected, isTabStop, onPress }: Props) {
  const styles = useThemedStyles(createStyles);
  const circle = useRef<View>(null);

  return (
    <PressableWithAnalytics
      {...tabStop(isTabStop)}
      ref={circle}
      accessibilityRole="radio"
      accessibilityLabel={label}
      accessibilityState={{ checked: selected }}
      onPress={() => {
        setAccessibilityFocus(circle);
        onPress();
      }}
      style={[styles.circle, selected && styles.ring]}
    >
      <CachedImage source={{ uri }} style={selected ? styles.large : styles.small} rounded />
    </PressableWithAnalytics>
  );
}

const square = (size: number) => ({ width: size, height: size });

const createStyles = themed(() => ({
  circle: { ...square(70), borderRadius: 35, alignItems: 'center', justifyContent: 'center' },
  ring: { borderWidth: 2, borderColor: '#1900ff' },
  small: square(60),
  large: square(66),
}));
