import { useRemoteSetting } from 'config/remote';
import { CmsScreenWithHero } from 'content/frames';
import { useFirstLoad } from 'core/loading/useFirstLoad';
import { Rows } from 'design/lists/Rows';
import { useRefreshOnRequest } from 'design/navigation/useRefreshOnRequest';
import { Section } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { OrvoAssistantButton } from 'engagement/assistant/OrvoAssistantButton';
import { useSuggestedUpgrade } from 'engagement/highlights/useSuggestedUpgrade';
import { sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { getGreeting } from '../preHero/getGreeting';
import { PreHeroContent } from '../preHero/PreHeroContent';
import { getBodyRows, getHeroRows, getRowsAboveHero } from './homeRows';
import { useHomeSources } from './useHomeSources';
import { useTrackHomeHub } from './useTrackHomeHub';
import { useTrackTerritory } from './useTrackTerritory';

const { name, cmsKey } = ScreenRegistry.HOME_SCREEN;

const assistant = <OrvoAssistantButton />;

export function HomeScreen() {
  const styles = useThemedStyles(createStyles);
  const home = useHomeSources();
  const hasAssistant = useRemoteSetting('FEATURE_FLAG_SHOW_ORVO_ASSISTANT_HOMESCREEN');
  const isLoading = useFirstLoad({
    isLoading: home.isCustomerLoading || home.homePageContent.isPending,
    isRestLoading: home.isRestLoading,
    isError: home.profile.isUserProfileError || home.homePageContent.isLoadingError,
  });

  useRefreshOnRequest(home.refetchScreen);
  useSuggestedUpgrade();
  useTrackTerritory();
  useTrackHomeHub(home);

  const greeting = getGreeting(home.homePageHero.kovaV2HeroKey, home.profile.customer?.firstName);

  return (
    <CmsScreenWithHero
      cmsKey={cmsKey}
      isPageOptional
      profilerId={name}
      isLoading={isLoading}
      isError={home.profile.isUserProfileError}
      retry={home.refetchScreen}
      hasPaddingBottom
      preMediaContent={<PreHeroContent greetingMessage={greeting} style={styles.greeting} />}
      hero={
        <>
          <Rows rows={getRowsAboveHero(home)} />
          <Section
            name={home.showHeroCarouselViaAdobeTarget ? sections.heroCarousel : sections.hero}
            onFocusRefetch={home.profile.refetch}
          >
            <Rows rows={getHeroRows(home)} />
          </Section>
        </>
      }
      Footer={hasAssistant && !isLoading && assistant}
      testID="home-screen-with-hero-image"
    >
      <Rows rows={getBodyRows(home)} />
    </CmsScreenWithHero>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  greeting: { textAlign: 'center', margin: spacing.m, color: colors.grey70 },
}));
