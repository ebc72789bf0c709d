import { useNavigation } from '@react-navigation/native';
import { Button } from 'design/buttons';
import { Card } from 'design/cards';
import { CachedImage } from 'design/images';
import { Markdown } from 'design/markdown';
import { StylableSection } from 'design/press';
import { Text } from 'design/text';
import { textStyles, themed, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { View } from 'react-native';
import type { Deal } from './useRecontractingDeal';

const section = sections.productSettingsOfferTile;

export function DealCard({ deal, analyticsElement }: { deal: Deal; analyticsElement: string }) {
  const styles = useThemedStyles(createStyles);
  const { navigate } = useNavigation();
  const { image, heading, body, ctaText, url } = deal;

  const open = () =>
    navigate(ScreenNames.WEB_VIEW_MODAL, {
      title: ctaText,
      url,
      testID: `${section}-${analyticsElement}`,
    });

  return (
    <StylableSection name={section} showGutter marginTopSize="l">
      <Card accessible={false} noPadding testID="recontract-banner-tile">
        {!!image?.asset?.url && (
          <CachedImage
            source={{ uri: image.asset.url }}
            aspectRatio={16 / 9}
            blurHash={image.asset_blurhash?.blurHash}
            caption={image.caption}
          />
        )}
        <View style={styles.content}>
          <Text type="body2" bold center>
            {heading}
          </Text>
          <Markdown additionalStyles={textStyles.body2}>{body}</Markdown>
          <Button
            type="secondary"
            text={ctaText}
            onPress={open}
            analyticsElement={analyticsElement}
            testID="see-deal"
          />
        </View>
      </Card>
    </StylableSection>
  );
}

const createStyles = themed(({ spacing }) => ({
  content: { gap: spacing.xs, padding: spacing.m },
}));
