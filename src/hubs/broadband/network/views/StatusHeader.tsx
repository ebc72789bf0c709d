import { themed, useThemedStyles } from 'design/theme';
import type { ComponentProps, PropsWithChildren } from 'react';
import { View } from 'react-native';
import { IconWithStatus } from '../status';

type Props = PropsWithChildren<ComponentProps<typeof IconWithStatus>>;

/** The header of a device, pod or hub page. The children are the buttons at the top right. */
export function StatusHeader({ children, ...picture }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.header}>
      <View style={styles.actions}>{children}</View>
      <IconWithStatus iconSize={48} {...picture} />
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  header: { marginBottom: spacing.s },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: spacing.l },
}));
