import { GradientText, Text } from 'design/text';
import { palette, TextStyleNames, textStyles } from 'design/theme';
import { View } from 'react-native';

const onDark = { backgroundColor: palette.grey70 };

export const Variants = () =>
  TextStyleNames.map((name) => (
    <Text key={name} type={name} style={textStyles[name].color === palette.white && onDark}>
      {name}
    </Text>
  ));

export const Overrides = () => (
  <View>
    <Text type="body1" bold>
      Bold takes the medium font
    </Text>
    <Text type="body1" italic>
      Italic has a font of its own
    </Text>
    <Text type="body1" center>
      Centred
    </Text>
  </View>
);

export const Link = () => (
  <Text type="body2">
    Nested in a sentence stands{' '}
    <Text type="linkUnderlined" onPress={() => {}}>
      a link
    </Text>
    , which keys can press too.
  </Text>
);

export const Gradients = () => (
  <View>
    <GradientText text="Your broadband" gradientStyle="bbPrimaryGradient" textType="heading1" />
    <GradientText
      text="Everything you have with us, in one place and on two lines"
      gradientStyle="orvoPrimaryGradient"
      textType="display1"
      textAlign="center"
    />
    <GradientText
      text="Your mobile"
      gradientStyle="mobilePrimaryGradient"
      textType="heading2"
      textAlign="right"
      bold
    />
  </View>
);
