import { SectionButton } from 'content/buttons';
import { SectionText } from 'content/pod';
import type { ContentMedia } from 'core/content';
import { Card } from 'design/cards';
import { CachedImage } from 'design/images';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

type Props = {
  ctaKey: string;
  image?: ContentMedia;
  onPress(url: string): void;
  analyticsElement?: string;
  /** Aligns the sub-heading to the left. */
  contentLeft?: boolean;
  testID: string;
};

/** Renders a picture with the text and the button of the surrounding section below it. */
export function CmsDealCard({ image, contentLeft = false, testID, ...button }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <Card accessible={false} noPadding testID={testID}>
      <CachedImage
        source={{ uri: image?.asset?.url }}
        aspectRatio={4 / 3}
        blurHash={image?.asset_blurhash?.blurHash}
        caption={image?.caption}
        testID={`${testID}.image`}
      />
      <View style={styles.content}>
        <SectionText component="heading" type="body2" bold center testID={`${testID}.heading`} />
        <SectionText
          component="sub_heading"
          type="body2"
          center={!contentLeft}
          style={styles.subHeading}
          testID={`${testID}.subheading`}
        />
        <SectionButton {...button} type="secondary" testID={`${testID}.cta`} />
      </View>
    </Card>
  );
}

const createStyles = themed(({ spacing }) => ({
  content: { padding: spacing.m },
  subHeading: { marginTop: spacing.s, marginBottom: spacing.sm },
}));
