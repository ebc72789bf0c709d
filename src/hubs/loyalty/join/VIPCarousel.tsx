import { Carousel } from 'design/carousel';
import { CachedImage } from 'design/images';
import { labelOnPhones, Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import type { Slide } from './joinSlides';

export const VIPCarousel = ({ data, testID }: { data: readonly Slide[]; testID: string }) => (
  <Carousel
    data={data}
    renderItem={({ item, index }) => (
      <CarouselSlide data={item} testID={`${testID}-slide-${index}`} />
    )}
    showPrevNextButtons
    testID={testID}
  />
);

function CarouselSlide({ data, testID }: { data: Slide; testID: string }) {
  const styles = useThemedStyles(createStyles);
  const { imageUrl, title, body, accessibilityHint } = data;

  return (
    <View
      accessible
      accessibilityLabel={labelOnPhones(`${title}. ${body}`)}
      accessibilityHint={accessibilityHint}
      testID={testID}
    >
      {!!imageUrl && (
        <CachedImage source={{ uri: imageUrl }} resizeMode="cover" style={styles.image} />
      )}
      <View style={styles.texts}>
        <Text type="body1" center>
          {title}
        </Text>
        <Text type="body2" center>
          {body}
        </Text>
      </View>
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  image: { height: 196 },
  texts: { gap: spacing.m, padding: spacing.l, paddingBottom: spacing.m },
}));
