import { usePodContext } from 'content/pod';
import { GradientText } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

type Props = Partial<
  Pick<ComponentProps<typeof GradientText>, 'gradientStyle' | 'textType' | 'testID'>
>;

/** Renders the heading of the surrounding pod. */
export function GuideHeading(look: Props) {
  const styles = useThemedStyles(createStyles);
  const { heading } = usePodContext().helpers.getText();
  if (!heading) return null;
  return (
    <View accessible accessibilityRole="header" aria-level={2} style={styles.heading}>
      <GradientText
        text={heading}
        textType="heading2"
        textAlign="center"
        gradientStyle="productPrimaryGradient"
        {...look}
      />
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  heading: { marginHorizontal: spacing.m, marginBottom: spacing.m },
}));
