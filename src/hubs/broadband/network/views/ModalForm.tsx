import { themed, useThemedStyles } from 'design/theme';
import type { PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';

/** Fills a modal, with the fields at the top and the buttons at the bottom. */
export function ModalForm({ children, buttons }: PropsWithChildren<{ buttons: ReactNode }>) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.form}>
      <View style={styles.fields}>{children}</View>
      <View style={styles.buttons}>{buttons}</View>
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  // The buttons' own margins add to the gap, which makes it `xl`.
  form: { flexGrow: 1, justifyContent: 'space-between', gap: spacing.l, padding: spacing.l },
  fields: { gap: spacing.m },
  // Offsets the buttons' own margins.
  buttons: { marginHorizontal: -spacing.s },
}));
