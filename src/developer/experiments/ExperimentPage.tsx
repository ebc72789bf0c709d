import { ModalWithHeader } from 'design/frames';
import { themed, useThemedStyles } from 'design/theme';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

export function ExperimentPage({ title, children }: PropsWithChildren<{ title: string }>) {
  const styles = useThemedStyles(createStyles);
  return (
    <ModalWithHeader title={title} backgroundColour={styles.background}>
      <View style={styles.page}>{children}</View>
    </ModalWithHeader>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  background: { backgroundColor: colors.white },
  page: { paddingHorizontal: spacing.l, paddingVertical: spacing.s },
}));
