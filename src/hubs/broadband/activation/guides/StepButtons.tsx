import { themed, useThemedStyles } from 'design/theme';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

/** Puts the buttons of an installation screen at the bottom. */
export function StepButtons({ children }: PropsWithChildren) {
  const styles = useThemedStyles(createStyles);
  return <View style={styles.buttons}>{children}</View>;
}

const createStyles = themed(({ spacing }) => ({
  // Offsets the buttons' own margins.
  buttons: { flexGrow: 1, justifyContent: 'flex-end', marginHorizontal: -spacing.s },
}));
