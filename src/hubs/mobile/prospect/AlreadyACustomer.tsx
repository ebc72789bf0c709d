import { useNavigation } from '@react-navigation/native';
import { Pod, PodText } from 'content/pod';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { SmallTile } from 'design/tiles';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { toAnalyticsElement } from 'helpers/toAnalyticsElement';
import { View } from 'react-native';

/** Links for people who have a SIM that their account does not show yet. */
export function AlreadyACustomer() {
  const styles = useThemedStyles(createStyles);
  const isStacked = useIsFontScaled();

  return (
    <Pod
      podKey=".existing.customer"
      analyticsName={sections.mobileAlreadyACustomer}
      marginTopSize="3xl"
      showGutter
    >
      {({ getCtas }) => (
        <>
          <PodText
            component="heading"
            type="body1"
            accessibilityRole="header"
            aria-level={2}
            bold
            center
          />
          <View style={[styles.tiles, !isStacked && styles.row]}>
            {getCtas().map(({ key, text = '', url, media, accessible_title }) => (
              <AlreadyACustomerTile
                key={key}
                text={text}
                url={url}
                iconURL={media?.[0]?.asset?.url ?? ''}
                testID={accessible_title}
              />
            ))}
          </View>
        </>
      )}
    </Pod>
  );
}

type TileProps = { text: string; url?: string; iconURL: string; testID?: string };

function AlreadyACustomerTile({ text, url, iconURL, testID }: TileProps) {
  const styles = useThemedStyles(createStyles);
  const isStacked = useIsFontScaled();
  const { navigate } = useNavigation();
  const page = { title: text, url, testID: 'already-a-customer-tile' };

  return (
    <SmallTile
      text={text}
      icon={iconURL}
      gradientStyle="mobilePrimaryGradient"
      noPadding
      accessibilityRole="button"
      analyticsElement={toAnalyticsElement(text)}
      onPress={() => navigate(ScreenNames.WEB_VIEW_MODAL, page)}
      containerStyle={styles.tile}
      viewStyle={styles.content}
      textStyle={[styles.text, !isStacked && styles.textInRow]}
      testID={testID}
    />
  );
}

const createStyles = themed(({ spacing }) => ({
  tiles: { gap: spacing.m, marginTop: spacing.m },
  row: { flexDirection: 'row' },
  tile: { flex: 1, minHeight: 'auto' },
  content: { paddingVertical: spacing.s },
  text: { paddingHorizontal: spacing.s },
  // Not for stacked tiles, where it would leave an empty space below a single line.
  textInRow: { minWidth: 75, minHeight: 60 },
}));
