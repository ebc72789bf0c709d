import { tv } from 'config/copy/tv';
import { CmsScreenWithHero } from 'content/frames/CmsScreenWithHero';
import { Hero } from 'content/hero';
import { Rows } from 'design/lists/Rows';
import { Section } from 'design/press';
import { hubs, screens, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { format } from 'telemetry/analytics/tiles';
import { useHubReport } from 'telemetry/analytics/useHubReport';
import { getStandardRows } from './standardRows';
import { type StandardTVProps, useStandardSources } from './useStandardSources';

/** The TV tab of a satellite customer with an older box. */
export function StandardTV(props: StandardTVProps) {
  const sources = useStandardSources(props);
  const { hero, heroAnalyticsKey, products, offers } = sources;

  const tiles = [
    ...format.if(true, sections.hero, heroAnalyticsKey),
    ...format.each(sections.yourPackages, products.packages),
    ...format.each(sections.yourHardware, products.hardware),
    ...format.each(sections.moreForYou, offers.content),
  ];
  useHubReport(hubs.tv, screens.main, sources.isSettled && { tiles });

  return (
    <CmsScreenWithHero
      cmsKey={ScreenRegistry.TV_SCREEN.cmsKey}
      isPageOptional
      title={tv.title}
      profilerId={ScreenNames.TV_SCREEN}
      isLoading={sources.isLoading}
      retry={sources.retry}
      hasPaddingBottom
      testID="tv-screen"
      hero={
        <Section name={sections.hero} onFocusRefetch={sources.refetchAccount}>
          <Hero
            screen="tvscreen"
            heroCustomerId={hero.data.kovaV2HeroKey}
            heroData={hero.data.data}
            isLoading={hero.data.isLoading}
            analyticsKey={heroAnalyticsKey}
            isPreactiveLumira={hero.userHasPreactiveLumira}
          />
        </Section>
      }
    >
      <Rows rows={getStandardRows(sources)} />
    </CmsScreenWithHero>
  );
}
