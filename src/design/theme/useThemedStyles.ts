import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import { createSharedStyles, type SharedStyles } from './createSharedStyles';
import type { Theme } from './theme';
import { useTheme } from './useTheme';

type CreateStyles<Styles> = (theme: Theme, shared: SharedStyles) => Styles;

/** Gives a component's style function its types: `const createStyles = themed(({ colors }) => …)`. */
export const themed = <Styles extends Record<string, ViewStyle | TextStyle | ImageStyle>>(
  createStyles: CreateStyles<Styles>,
) => createStyles;

/** The component's styles, made anew on every render since they may follow the window's size. */
export function useThemedStyles<Styles>(createStyles: CreateStyles<Styles>) {
  const theme = useTheme();
  const shared = createSharedStyles(theme);
  return { ...createStyles(theme, shared), shared };
}
