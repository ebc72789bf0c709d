import { usePodContext } from 'content/pod';
import { CachedImage } from 'design/images';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

export function LumiraReviews() {
  const styles = useThemedStyles(createStyles);
  const reviews = usePodContext().helpers.getSections();
  return (
    <View style={styles.reviews}>
      {reviews.map(({ key, heading, sub_heading, media }) => (
        <Review key={key} text={heading} title={sub_heading} image={media?.[0]?.asset?.url} />
      ))}
    </View>
  );
}

function Review({
  image,
  text = '',
  title = '',
}: {
  image?: string;
  text?: string;
  title?: string;
}) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.review}>
      <CachedImage
        source={{ uri: image }}
        caption={`${title} logo`}
        resizeMode="contain"
        style={styles.logo}
        testID="modal-with-body-image"
      />
      <Text type="body3" italic center>
        {`"${text}"`}
      </Text>
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  reviews: { gap: spacing.l, marginHorizontal: spacing.xl },
  review: { alignItems: 'center', gap: spacing.s },
  logo: { width: 60, height: 60 },
}));
