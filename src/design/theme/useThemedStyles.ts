import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import type { Theme } from './theme';
import { useTheme } from './useTheme';

const createSharedStyles = ({ colors }: Theme) =>
  ({
    container: { flex: 1, justifyContent: 'space-between', backgroundColor: colors.mainBackground },
    separatingGradient: { width: '100%', height: 2 },
    centerItems: { alignItems: 'center' },
    fullHeight: { minHeight: '100%' },
    justifyEnd: { flex: 1, justifyContent: 'flex-end' },
  }) satisfies Record<string, ViewStyle>;

type CreateStyles<Styles> = (theme: Theme, shared: ReturnType<typeof createSharedStyles>) => Styles;

/** Adds types to a component's style function: `const createStyles = themed(({ colors }) => …)`. */
export const themed = <Styles extends Record<string, ViewStyle | TextStyle | ImageStyle>>(
  createStyles: CreateStyles<Styles>,
) => createStyles;

/** Returns a component's styles, created on every render because the window size may change. */
export function useThemedStyles<Styles>(createStyles: CreateStyles<Styles>) {
  const theme = useTheme();
  const shared = createSharedStyles(theme);
  return { ...createStyles(theme, shared), shared };
}
