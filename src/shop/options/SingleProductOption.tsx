import { Card } from 'design/cards';
import { Price } from 'design/price';
import { Tag } from 'design/tag/Tag';
import { Text } from 'design/text';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import type { CatalogueOption } from './catalogueOptions';
import { describeOption } from './describeOption';
import { type ForSale, OptionButton } from './OptionButton';
import { ProductOptionHeader } from './ProductOptionHeader';
import { CmsTerms, LegalLines, PincTerms } from './texts/terms';

type Props = ForSale & { product: CatalogueOption; isRoiCustomer: boolean; testID: string };

export function SingleProductOption({ product, isRoiCustomer, testID, ...sale }: Props) {
  const styles = useThemedStyles(createStyles);
  const isInline = !useIsFontScaled('extraLarge');
  const { tag, title, price, details } = describeOption(product, { isRoiCustomer, testID });

  return (
    <View testID="single-product-option">
      <ProductOptionHeader reference={sale.reference} />
      <Card accessible={false} testID="product-option-card">
        {tag && (
          <View style={styles.tag}>
            <Tag {...tag} />
          </View>
        )}
        <Text type="heading3" center style={styles.title} testID={`${testID}-title`}>
          {title}
        </Text>
        <Price
          {...price}
          accessible
          alignment="center"
          inlinePrefix={isInline}
          inlineSuffix={isInline}
        />
        <PincTerms terms={sale.texts.pincTerms} />
        <LegalLines lines={details ? [details] : undefined} />
        <OptionButton {...sale} />
        <CmsTerms cmsTerms={sale.texts.cmsTerms} />
      </Card>
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  tag: { flexDirection: 'row', justifyContent: 'center', marginBottom: spacing.s },
  title: { marginBottom: spacing.xs },
}));
