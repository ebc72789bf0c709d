import { type SpacingStep, spacingScale } from 'design/theme';
import { Children, isValidElement, type PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = PropsWithChildren<{
  /** The space below each child. */
  spacing?: SpacingStep;
  style?: StyleProp<ViewStyle>;
  innerContainerStyle?: StyleProp<ViewStyle>;
}>;

export const Page = ({ spacing = 'm', style, innerContainerStyle, children }: Props) => (
  <View style={style}>
    {Children.map(children, (child) => {
      if (!isValidElement<{ style?: StyleProp<ViewStyle> }>(child)) return null;
      // Copy the child's `zIndex` to its wrapper, so that overlapping children keep their order.
      const { zIndex } = StyleSheet.flatten(child.props.style) ?? {};
      return (
        <View
          style={[
            { marginBottom: spacingScale[spacing] },
            innerContainerStyle,
            !!zIndex && { zIndex },
          ]}
        >
          {child}
        </View>
      );
    })}
  </View>
);
