import { useNavigation } from '@react-navigation/native';
import { PodButton } from 'content/buttons';
import { CmsScreenWithHero } from 'content/frames/CmsScreenWithHero';
import { SectionImage } from 'content/media';
import { Pod, PodSections, PodText, SectionText } from 'content/pod';
import { fullWidth } from 'design/buttons';
import { Pieces } from 'design/lists/Rows';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { View } from 'react-native';
import { HardwareButton } from '../pieces/HardwareButton';
import { useSalesStyles } from '../pieces/salesStyles';
import { ContentCards } from './ContentCards';
import { EntertainmentCard } from './EntertainmentCard';
import { HalfAndHalfHero } from './HalfAndHalfHero';
import { NowTrendingCarousel } from './NowTrendingCarousel';
import { useTrackLanding } from './useTrackLanding';

/** The TV tab for people who do not have TV. */
export function TVProspectNative() {
  const { navigate } = useNavigation();
  const styles = useSalesStyles();
  useTrackLanding();

  return (
    <CmsScreenWithHero
      cmsKey={ScreenRegistry.TV_PROSPECT_NATIVE_SCREEN.cmsKey}
      profilerId={ScreenNames.TV_PROSPECT_NATIVE_SCREEN}
      hero={<HalfAndHalfHero />}
      hasPaddingBottom
      testID="tv-prospect-title"
    >
      <Pieces>
        <Pod podKey=".hero" analyticsName={sections.heroButton} showGutter marginTopSize="m">
          <PodText component="sub_heading" type="body2" center />
          <PodButton
            ctaKey=".cta2"
            type="plain"
            analyticsElement={elements.alreadyHaveNetflix}
            onPress={() => navigate(ScreenNames.TV_PROSPECT_ORVO_AND_NETFLIX)}
            containerStyle={fullWidth}
          />
          <HardwareButton />
        </Pod>
        <NowTrendingCarousel />
        <Pod podKey=".Rtbs" style={styles.column}>
          <PodSections sectionStyle={styles.row}>
            <SectionImage mediaKey="zuviz3.TvProspectNative.Rtbs.Icon" style={styles.icon} />
            <View style={styles.rest}>
              <SectionText
                component="body"
                type="markdown"
                additionalStyles={styles.markdown}
                additionalContainerStyles={styles.flush}
              />
            </View>
          </PodSections>
        </Pod>
        <EntertainmentCard />
        <ContentCards />
      </Pieces>
    </CmsScreenWithHero>
  );
}
