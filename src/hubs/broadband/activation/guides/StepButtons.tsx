import { themed, useThemedStyles } from 'design/theme';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

/** Holds the buttons of an installation screen at its lower edge. */
export function StepButtons({ children }: PropsWithChildren) {
  const styles = useThemedStyles(createStyles);
  return <View style={styles.buttons}>{children}</View>;
}

const createStyles = themed(({ spacing }) => ({
  // Buttons bring margins of their own.
  buttons: { flexGrow: 1, justifyContent: 'flex-end', marginHorizontal: -spacing.s },
}));
