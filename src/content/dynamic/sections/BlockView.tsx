import { useTheme } from 'design/theme';
import { View, type ViewProps } from 'react-native';

type Props = ViewProps & { block: { requires_full_width?: boolean } };

/** Adds the screen's margins to a block, unless the block requires the full width. */
export function BlockView({ block, style, testID = 'dynamic-view', children }: Props) {
  const { screens } = useTheme();
  const marginHorizontal = block.requires_full_width ? 0 : screens.marginHorizontal;
  return (
    <View style={[{ marginHorizontal }, style]} testID={testID}>
      {children}
    </View>
  );
}
