import { themed, useThemedStyles } from 'design/theme';
import type { ReactNode } from 'react';
import { type FlexAlignType, View } from 'react-native';

type Props = {
  inlinePrefix: boolean;
  inlineSuffix: boolean;
  alignment: FlexAlignType;
  formerPrice: ReactNode;
  prefix: ReactNode;
  price: ReactNode;
  suffix: ReactNode;
};

/** Which parts of a price share a line. */
export function PriceBlock({
  inlinePrefix,
  inlineSuffix,
  alignment,
  formerPrice,
  prefix,
  price,
  suffix,
}: Props) {
  const styles = useThemedStyles(createStyles);

  if (inlinePrefix && inlineSuffix) {
    return (
      <View style={styles.row} testID="inline-price-block">
        {formerPrice}
        {prefix}
        {price}
        {suffix}
      </View>
    );
  }

  if (inlinePrefix) {
    return (
      <>
        <View style={styles.row} testID="prefix-inline-block">
          {formerPrice}
          {prefix}
          {price}
        </View>
        {suffix}
      </>
    );
  }

  if (inlineSuffix) {
    return (
      <>
        {formerPrice}
        {prefix}
        <View style={styles.row} testID="suffix-inline-block">
          {price}
          {suffix}
        </View>
      </>
    );
  }

  return (
    <View style={{ alignItems: alignment }} testID="default-price-block">
      {formerPrice}
      {prefix}
      {price}
      {suffix}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'baseline', flexWrap: 'wrap', columnGap: spacing.xs },
}));
