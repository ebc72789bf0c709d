import { PodImage } from 'content/media';
import { Pod, PodText } from 'content/pod';
import { Text } from 'design/text';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { usePackagePlaybackContext } from '../PackagePlaybackProvider';

/** Shows the customer's broadband add-on. */
export function ExtraInfo() {
  const styles = useThemedStyles(createStyles);
  const isTextVeryLarge = useIsFontScaled('extraLarge');
  const [addon] = usePackagePlaybackContext().userBroadbandAndTalkProducts?.broadbandAddons ?? [];

  return (
    <>
      <Pod podKey=".broadband.extras" marginTopSize="s">
        <PodText
          component="heading"
          type="body1Medium"
          bold
          accessibilityRole="header"
          aria-level={2}
        />
      </Pod>
      <View style={styles.row}>
        {!isTextVeryLarge && (
          <PodImage mediaKey=".logo" applyBorderRadiusStyle style={styles.logo} />
        )}
        <Text type="body1Medium" bold style={styles.name}>
          {addon?.billName}
        </Text>
      </View>
    </>
  );
}

const createStyles = themed(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: spacing.m },
  // Aligns the logo and the name with those of the package in `ProductHeading`.
  logo: {
    width: spacing['3xl'],
    height: spacing['3xl'],
    marginVertical: spacing.xxs,
    borderRadius: spacing.xs,
    marginRight: spacing.sm,
  },
  name: { flexShrink: 1 },
}));
