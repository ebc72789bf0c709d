import { useNavigation } from '@react-navigation/native';
import { PodButton } from 'content/buttons';
import { PodImage } from 'content/media';
import { Pod, PodText } from 'content/pod';
import { Card } from 'design/cards';
import { Tick } from 'design/icons';
import { themed, useFontScale, useTheme, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { View } from 'react-native';
import { asHeading, useSalesStyles } from '../pieces/salesStyles';

/** Shows the pack that every TV customer gets. */
export function EntertainmentCard() {
  const { navigate } = useNavigation();
  const { colors, typography } = useTheme();
  const { row, rest } = useSalesStyles();
  const styles = useThemedStyles(createStyles);
  const showsLogo = useFontScale() < typography.threshold.maxFontScale;

  return (
    <Pod
      podKey=".orvoEntertainment"
      analyticsName={sections.orvoNetflix}
      showGutter
      marginTopSize="xl"
    >
      <Card accessible={false} noPadding testID="orvo-entertainment">
        <View style={styles.strip}>
          <Tick size={24} color={colors.white} />
          <View style={rest}>
            <PodText component="heading" type="mobileBanner" />
          </View>
        </View>
        <PodImage mediaKey=".banner" resizeMode="contain" aspectRatio={2.943} />
        <View style={styles.texts}>
          <View style={row}>
            {showsLogo && <PodImage mediaKey=".logo" aspectRatio={1} style={styles.logo} />}
            <View style={styles.title}>
              <PodText component="sub_heading" type="display6" {...asHeading} />
            </View>
          </View>
          <PodText component="body" type="body2" />
        </View>
        <PodButton
          ctaKey=".cta"
          type="plain"
          analyticsElement={elements.findOutMore}
          onPress={() => navigate(ScreenNames.TV_PROSPECT_ORVO_ENTERTAINMENT)}
          testID="tv-prospect-entertainment-cta"
        />
      </Card>
    </Pod>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    paddingVertical: spacing.s,
    paddingHorizontal: spacing.m,
    backgroundColor: colors.positive,
  },
  texts: { gap: spacing.sm, paddingTop: spacing.m, paddingHorizontal: spacing.m },
  logo: { flex: 1 },
  title: { flex: 6 },
}));
