import { themed, useThemedStyles } from 'design/theme';
import type { PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';

/** Fills a modal: what is asked at the top, the buttons at the lower edge. */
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
  form: { flexGrow: 1, justifyContent: 'space-between', gap: spacing.l, padding: spacing.l },
  fields: { gap: spacing.m },
  // Buttons bring margins of their own.
  buttons: { marginHorizontal: -spacing.s },
}));
