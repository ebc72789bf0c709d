import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

type Props = PropsWithChildren<{ heading: string; text: string; isHeadingPII?: boolean }>;

/** Rendered in place of an empty list. Pass a button that adds the first item as its child. */
export function NothingYet({ heading, text, isHeadingPII, children }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.column}>
      <Text type="body1" accessibilityRole="header" aria-level={2} isPII={isHeadingPII}>
        {heading}
      </Text>
      <Text type="body2" style={styles.text}>
        {text}
      </Text>
      {children}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  column: { gap: spacing.s },
  text: { marginBottom: spacing.s },
}));
