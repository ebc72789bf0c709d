import { Markdown } from 'design/markdown';
import { Text } from 'design/text';
import { textStyles, themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

type Props = { step: number; title?: string; subTitle?: string; body?: string };

export function InformationStepTile({ step, title, subTitle, body }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.tile} testID="information-step-tile">
      <View style={styles.header}>
        <Text type="body1" bold style={styles.number}>
          {step}
        </Text>
        <Text type="body3" style={styles.subTitle}>
          {subTitle}
        </Text>
      </View>
      {!!title && (
        <Text type="body2" bold>
          {title}
        </Text>
      )}
      {!!body && (
        <Markdown additionalStyles={textStyles.body3} additionalContainerStyles={styles.body}>
          {body}
        </Markdown>
      )}
    </View>
  );
}

const createStyles = themed(({ borders, colors, spacing }) => ({
  tile: {
    padding: spacing.m,
    borderRadius: borders.borderRadius.regular,
    backgroundColor: colors.informationTileBackground,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, marginBottom: spacing.xs },
  number: { color: colors.primaryNumber },
  // Compensates for the margins of the paragraphs inside.
  body: { marginHorizontal: 0, marginTop: -spacing.xs, marginBottom: -spacing.s },
  subTitle: { flex: 1 },
}));
