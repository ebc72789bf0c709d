import { CSMaskWrapper } from 'design/text';
import { type GradientName, gradients } from 'design/theme';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { MarkdownFill } from './MarkdownFill';

type Props = {
  text?: string | null;
  gradientStyle: GradientName;
  style?: StyleProp<ViewStyle>;
  markdownStyles?: StyleProp<TextStyle>;
  markdownContainerStyles?: StyleProp<ViewStyle>;
  accessible?: boolean;
  isPII?: boolean;
  testID?: string;
};

/** Renders markdown in the colours of a gradient, from left to right. */
export const GradientMarkdown = ({
  text,
  gradientStyle,
  markdownStyles,
  markdownContainerStyles,
  isPII = false,
  ...box
}: Props) => (
  <CSMaskWrapper isPII={isPII}>
    <View {...box}>
      <MarkdownFill
        colors={gradients[gradientStyle]}
        additionalStyles={markdownStyles}
        additionalContainerStyles={markdownContainerStyles}
      >
        {text}
      </MarkdownFill>
    </View>
  </CSMaskWrapper>
);
