import { Text } from 'design/text';
import { type TextVariant, themed, useThemedStyles } from 'design/theme';
import { isNotEmpty } from 'helpers/values';
import { type FlexAlignType, Platform, View } from 'react-native';
import { getPriceAccessibilityLabel, type PriceTexts } from './getPriceAccessibilityLabel';
import { PriceBlock } from './PriceBlock';
import { StrikethroughText } from './StrikethroughText';

export type PriceProps = PriceTexts & {
  /** Shows the prefix on the same line as the price. */
  inlinePrefix?: boolean;
  /** Shows the suffix on the same line as the price. */
  inlineSuffix?: boolean;
  alignment?: FlexAlignType;
  /** Makes screen readers read the whole price as one element. */
  accessible?: boolean;
  strikeThroughBodyType?: TextVariant;
  prefixBodyType?: TextVariant;
  priceBodyType?: TextVariant;
  suffixBodyType?: TextVariant;
  testID?: string;
};

export function Price({
  inlinePrefix = false,
  inlineSuffix = false,
  alignment = 'baseline',
  accessible,
  strikeThroughBodyType = 'body2',
  prefixBodyType = 'body2',
  priceBodyType = 'body1',
  suffixBodyType = 'body2',
  testID = 'price-component',
  ...texts
}: PriceProps) {
  const styles = useThemedStyles(createStyles);
  const { price, strikethroughPrice, prefix, suffix, disclaimer } = texts;
  // Centres the lines of a text that is too long for one line.
  const center = alignment === 'center';

  return (
    <View
      accessible={accessible}
      accessibilityLabel={getPriceAccessibilityLabel(texts)}
      // Browsers only read out the label of an element that has a role. On phones, the role would
      // add the word "image".
      role={accessible && Platform.OS === 'web' ? 'img' : undefined}
      style={{ alignItems: alignment }}
      testID={testID}
    >
      <PriceBlock
        inlinePrefix={inlinePrefix}
        inlineSuffix={inlineSuffix}
        alignment={alignment}
        before={
          isNotEmpty(strikethroughPrice) ? (
            <StrikethroughText
              text={strikethroughPrice}
              textProps={{ type: strikeThroughBodyType }}
              angle={-12}
            />
          ) : (
            isNotEmpty(prefix) && (
              <Text type={prefixBodyType} center={center}>
                {prefix}
              </Text>
            )
          )
        }
        price={
          <Text
            type={priceBodyType}
            center={center}
            style={strikethroughPrice && styles.nowPrice}
            bold
          >
            {price}
          </Text>
        }
        after={
          isNotEmpty(suffix) && (
            <Text type={suffixBodyType} center={center}>
              {suffix}
            </Text>
          )
        }
      />
      {isNotEmpty(disclaimer) && (
        <Text type="body2" center={center}>
          {disclaimer}
        </Text>
      )}
    </View>
  );
}

const createStyles = themed(({ colors }) => ({
  nowPrice: { color: colors.attentionDark },
}));
