import type { CataloguePricing } from 'core/gateway/schema';
import { Price } from 'design/price';
import { Text } from 'design/text';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

/** Renders the one-off price above the monthly price. */
export function ProductRecommendationPricing({ pricing }: { pricing: CataloguePricing | null }) {
  const styles = useThemedStyles(createStyles);
  if (!pricing) return null;
  const hasDisclaimer = !!pricing.contractDisclaimer;

  return (
    <>
      {pricing.oneOff && (
        <RenderPriceBlock
          containerStyle={styles.oneOff}
          inlineSuffix
          pricing={pricing.oneOff}
          testID="one-off"
        />
      )}
      <RenderPriceBlock
        containerStyle={hasDisclaimer && styles.row}
        contractDisclaimerStyle={styles.disclaimer}
        isShowDisclaimer={hasDisclaimer}
        pricing={pricing}
        subContainerStyle={styles.recurring}
        testID="recurring"
      />
    </>
  );
}

type BlockProps = {
  pricing: CataloguePricing;
  inlineSuffix?: boolean;
  isShowDisclaimer?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  subContainerStyle?: StyleProp<ViewStyle>;
  contractDisclaimerStyle?: StyleProp<TextStyle>;
  testID: string;
};

function RenderPriceBlock({ pricing, inlineSuffix = false, testID, ...block }: BlockProps) {
  const isScaled = useIsFontScaled();
  return (
    <View style={block.containerStyle} testID={testID}>
      <View style={block.subContainerStyle}>
        <Price
          accessible
          alignment="flex-start"
          inlinePrefix={!isScaled}
          inlineSuffix={inlineSuffix && !isScaled}
          prefix={pricing.prefix ?? ''}
          price={pricing.formattedPrice ?? ''}
          strikethroughPrice={pricing.formattedUndiscountedPrice ?? ''}
          suffix={pricing.suffix ?? ''}
          testID={`${testID}-pricing`}
        />
      </View>
      {block.isShowDisclaimer && (
        <Text type="display7" style={block.contractDisclaimerStyle}>
          {pricing.contractDisclaimer}
        </Text>
      )}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  oneOff: { overflow: 'hidden' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: spacing.xs },
  recurring: { maxWidth: '60%' },
  // Wraps onto its own line at large font sizes.
  disclaimer: { flexGrow: 1, textAlign: 'right' },
}));
