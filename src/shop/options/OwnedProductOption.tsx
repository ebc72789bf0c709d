import { Tag, type TagVariant } from 'design/tag/Tag';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { ProductOptionHeader } from './ProductOptionHeader';

type Props = {
  reference: string;
  contractDescription: string;
  tagText: string;
  tagVariant: TagVariant;
  testID: string;
};

/** Replaces the prices if the customer already has the product. */
export function OwnedProductOption({
  reference,
  contractDescription,
  tagText,
  tagVariant,
  testID,
}: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View testID={testID}>
      <ProductOptionHeader reference={reference} />
      <View style={styles.row}>
        <Tag label={tagText} variant={tagVariant} transparentBackground testID={`${testID}-tag`} />
      </View>
      <Text type="display7" center style={styles.contract} testID={`${testID}-title`}>
        {contractDescription}
      </Text>
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: { flexDirection: 'row', justifyContent: 'center', marginBottom: spacing.s },
  contract: { marginBottom: spacing.s },
}));
