import { PodSection } from 'content/pod';
import { ExpandingCard } from 'design/cards';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { usePackagePlaybackContext } from '../PackagePlaybackProvider';
import { KeySellingPoint } from './KeySellingPoint';
import { isListed } from './sellingPoints';

/** Lists the speeds of an active broadband product in a collapsible card. */
export function SpeedSellingPoints() {
  const styles = useThemedStyles(createStyles);
  const { broadbandContent, userBroadbandAndTalkProducts } = usePackagePlaybackContext();
  const line = userBroadbandAndTalkProducts?.activeBroadband;
  const points = line && broadbandContent?.sections?.filter(({ key }) => isListed(key, line));
  if (!points?.length) return null;

  return (
    <PodSection sectionKey=".speedInformation">
      {({ getText }) => (
        <View style={styles.place}>
          <ExpandingCard
            title={getText().heading}
            titleType="display6"
            noPadding
            shadow={false}
            testID="bb-speed-selling-points"
          >
            {points.map(({ key }) => (
              <KeySellingPoint key={key} contentKey={key} />
            ))}
          </ExpandingCard>
        </View>
      )}
    </PodSection>
  );
}

const createStyles = themed(({ spacing }) => ({ place: { marginTop: spacing.l } }));
