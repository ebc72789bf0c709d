import { Button } from 'design/buttons';
import { Card } from 'design/cards';
import { CachedImage } from 'design/images';
import { Markdown } from 'design/markdown/Markdown';
import { Text } from 'design/text';
import { fontSizes, themed, useThemedStyles } from 'design/theme';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Highlight } from './Highlight';
import { TickListMarkdownRules } from './IconList';
import { type HeaderLink, ProductHeader } from './ProductHeader';

type Props = {
  imageUrl?: string;
  highlightTitle?: string;
  headerTitle: string;
  headerImgUrl?: string;
  headerLink?: HeaderLink;
  /** In Markdown. List items are rendered with a tick. */
  details?: string;
  pricingComponent?: ReactNode;
  button: { text: string; onPress: () => void };
  legalInfo?: string;
  analyticsElement?: string;
  analyticsPosition?: number;
  optionalLinkAnalyticsElement?: string;
  testID: string;
};

export function ProductCard({ imageUrl, highlightTitle, details, legalInfo, ...card }: Props) {
  const { analyticsElement, analyticsPosition, testID } = card;
  const styles = useThemedStyles(createStyles);

  return (
    <View style={styles.container}>
      {!!highlightTitle && <Highlight title={highlightTitle} testID={`${testID}-highlight`} />}
      <Card accessible={false} noPadding testID={testID}>
        {!!imageUrl && (
          <CachedImage aspectRatio={16 / 9} source={{ uri: imageUrl }} testID={`${testID}-image`} />
        )}
        <View style={[styles.content, !imageUrl && styles.belowHighlight]}>
          <ProductHeader
            analyticsElement={card.optionalLinkAnalyticsElement}
            analyticsPosition={analyticsPosition}
            link={card.headerLink}
            testID={testID}
            title={card.headerTitle}
            url={card.headerImgUrl}
          />
          {!!details && (
            <View accessible>
              <Markdown
                additionalContainerStyles={styles.detailsBox}
                additionalStyles={styles.details}
                rules={TickListMarkdownRules}
                testID={`${testID}-details`}
              >
                {details}
              </Markdown>
            </View>
          )}
          {card.pricingComponent}
          <Button
            {...card.button}
            {...{ analyticsElement, analyticsPosition }}
            containerStyle={styles.button}
            testID={`${testID}-button`}
          />
        </View>
        {!!legalInfo && (
          <View accessible style={styles.legal} testID={`${testID}-legal-info`}>
            <Text type="legal">{legalInfo}</Text>
          </View>
        )}
      </Card>
    </View>
  );
}

const createStyles = themed(({ colors, spacing, textVariants }) => ({
  container: { marginTop: spacing.l, marginHorizontal: spacing.l },
  content: { padding: spacing.m, gap: spacing.m },
  belowHighlight: { paddingTop: spacing['3xl'] },
  detailsBox: { margin: 0 },
  details: { ...textVariants.legal, ...fontSizes.body18, marginTop: 0, marginBottom: 0 },
  button: { marginHorizontal: 0 },
  legal: { padding: spacing.m, backgroundColor: colors.grey5 },
}));
