import { PodText } from 'content/pod';
import type { PodField } from 'content/pod/processText';
import { GradientText } from 'design/text';
import type { TextProps } from 'design/text/Text';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

type Look = Partial<ComponentProps<typeof GradientText>>;

/** Centred words in Broadband's colours. */
export const BrandText = (look: Look & { text: string }) => (
  <GradientText
    gradientStyle="bbPrimaryGradient"
    textType="heading1"
    textAlign="center"
    style={styles.text}
    {...look}
  />
);

/** A text of the pod around it, in those colours. */
export const PodBrandText = ({
  component = 'heading',
  ...look
}: Look & { component?: PodField }) => (
  <PodText component={component}>{(text) => <BrandText {...look} text={text} />}</PodText>
);

/** The pod's heading in those colours, where screen readers can jump to it. */
export const BrandHeading = (look: Look) => (
  <PodText component="heading">
    {(text) => (
      <View accessible accessibilityRole="header" aria-level={2}>
        <BrandText {...look} text={text} accessible={false} />
      </View>
    )}
  </PodText>
);

/** The same in the colour of the text. */
export const PlainHeading = (look: Pick<TextProps, 'type' | 'center' | 'testID'>) => (
  <PodText component="heading" accessibilityRole="header" aria-level={2} {...look} />
);

const styles = StyleSheet.create({ text: { marginHorizontal: 0 } });
