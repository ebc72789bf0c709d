import { themed, useThemedStyles } from 'design/theme';
import type { ReactNode } from 'react';
import { type FlexAlignType, View } from 'react-native';

type Props = {
  inlinePrefix: boolean;
  inlineSuffix: boolean;
  alignment: FlexAlignType;
  before: ReactNode;
  price: ReactNode;
  after: ReactNode;
};

/** Arranges the parts of a price on one or more lines. */
export function PriceBlock({ inlinePrefix, inlineSuffix, alignment, before, price, after }: Props) {
  const styles = useThemedStyles(createStyles);

  if (!inlinePrefix && !inlineSuffix) {
    return (
      <View style={{ alignItems: alignment }} testID="default-price-block">
        {before}
        {price}
        {after}
      </View>
    );
  }

  const oneSide = inlinePrefix ? 'prefix-inline-block' : 'suffix-inline-block';
  return (
    <>
      {!inlinePrefix && before}
      <View
        style={[styles.row, alignment === 'center' && styles.centred]}
        testID={inlinePrefix && inlineSuffix ? 'inline-price-block' : oneSide}
      >
        {inlinePrefix && before}
        {price}
        {inlineSuffix && after}
      </View>
      {!inlineSuffix && after}
    </>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'baseline', flexWrap: 'wrap', columnGap: spacing.xs },
  centred: { justifyContent: 'center' },
}));
