import type { ViewStyle } from 'react-native';
import type { Theme } from './theme';

export const createSharedStyles = ({ colors }: Theme) =>
  ({
    container: { flex: 1, justifyContent: 'space-between', backgroundColor: colors.mainBackground },
    separatingGradient: { width: '100%', height: 2 },
    centerItems: { alignItems: 'center' },
    fullHeight: { minHeight: '100%' },
    justifyEnd: { flex: 1, justifyContent: 'flex-end' },
  }) satisfies Record<string, ViewStyle>;

export type SharedStyles = ReturnType<typeof createSharedStyles>;
