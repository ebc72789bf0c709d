import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

type Props = { heading: string; subtitle: string; testID: string };

/** Shown for a plan that has not started. Cannot be pressed, because there is no bill yet. */
export function PreActiveBillTile({ heading, subtitle, testID }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.block} testID={testID}>
      <Text type="body1" testID={`${testID}-heading`}>
        {heading}
      </Text>
      <Text type="informationText" testID={`${testID}-subtitle`}>
        {subtitle}
      </Text>
    </View>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  block: {
    gap: spacing.s,
    marginHorizontal: spacing.l,
    paddingVertical: spacing.ml,
    paddingHorizontal: spacing.m,
    borderWidth: 1,
    borderColor: colors.grey10,
    borderRadius: borders.borderRadius.regular,
    backgroundColor: colors.white,
  },
}));
