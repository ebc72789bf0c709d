import { PodText } from 'content/pod';
import type { PodField } from 'content/pod/processText';
import { GradientText } from 'design/text';
import type { TextProps } from 'design/text/Text';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

type Look = Partial<ComponentProps<typeof GradientText>>;

/** Renders centred text in the Broadband gradient. */
export const BrandText = (look: Look & { text: string }) => (
  <GradientText
    gradientStyle="bbPrimaryGradient"
    textType="heading1"
    textAlign="center"
    style={styles.text}
    {...look}
  />
);

/** Renders text from the surrounding content pod in the Broadband gradient. */
export const PodBrandText = ({
  component = 'heading',
  ...look
}: Look & { component?: PodField }) => (
  <PodText component={component}>{(text) => <BrandText {...look} text={text} />}</PodText>
);

/**
 * Renders the content pod's heading in the Broadband gradient, and marks it as a heading for screen
 * readers.
 */
export const BrandHeading = (look: Look) => (
  <PodText component="heading">
    {(text) => (
      <View accessible accessibilityRole="header" aria-level={2}>
        <BrandText {...look} text={text} accessible={false} />
      </View>
    )}
  </PodText>
);

/** Renders the content pod's heading in the normal text colour. */
export const PlainHeading = (look: Pick<TextProps, 'type' | 'center' | 'testID'>) => (
  <PodText component="heading" accessibilityRole="header" aria-level={2} {...look} />
);

const styles = StyleSheet.create({ text: { marginHorizontal: 0 } });
