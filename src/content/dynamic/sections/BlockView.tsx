import { useTheme } from 'design/theme';
import { View, type ViewProps } from 'react-native';

type Props = ViewProps & { block: { requires_full_width?: boolean } };

/** Keeps a block within the screen's margins, unless it asks for the full width. */
export function BlockView({ block, style, testID = 'dynamic-view', children }: Props) {
  const { screens } = useTheme();
  const marginHorizontal = block.requires_full_width ? 0 : screens.marginHorizontal;
  return (
    <View style={[{ marginHorizontal }, style]} testID={testID}>
      {children}
    </View>
  );
}
