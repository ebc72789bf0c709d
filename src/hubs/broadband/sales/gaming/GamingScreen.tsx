import { CmsScreenWithHero } from 'content/frames';
import { PodImage } from 'content/media';
import { Pod, PodText } from 'content/pod';
import { Section, StylableSection } from 'design/press';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { Block } from '../pieces/Block';
import { Film } from '../pieces/Film';
import { BrandHeading } from '../pieces/Heading';
import { ShopButton } from '../pieces/ShopButton';
import { Legals, Questions } from '../pieces/SmallPrint';
import { GamingCard, GamingStory } from './GamingStory';

/** Advertises broadband to gamers. */
export const GamingScreen = () => (
  <CmsScreenWithHero
    cmsKey={ScreenRegistry.BROADBAND_PROSPECT_GAMING}
    goBack
    hasPaddingBottom
    hero={
      <Pod podKey=".hero">
        <Film isHero paused controls />
      </Pod>
    }
  >
    <Section name={sections.gamingCards}>
      <Block podKey=".hero" marginTopSize="l">
        <BrandHeading testID="gaming-hero-heading" />
        <PodText component="body" type="body2" center />
        <ShopButton
          page={{ testID: 'gaming-hero-cta' }}
          analyticsElement={elements.getOrvoBroadband}
        />
      </Block>

      <Block podKey=".sweatroom" marginTopSize="xl">
        <Film paused />
        <GamingStory isMarkdown testID="gaming-sweat-room-heading" />
      </Block>

      <Block podKey=".guild">
        <PodImage mediaKey=".image" resizeMode="contain" aspectRatio={1} />
        <GamingStory testID="gaming-guild-heading" />
      </Block>

      <Block podKey=".noroom">
        <Film repeat resizeMode="contain" />
        <GamingStory isMarkdown testID="gaming-noroom-heading" />
        <GamingCard sectionKey=".reality" testID="reality-heading" />
        <GamingCard sectionKey=".ally" testID="gaming-ally-heading" />
        <GamingCard sectionKey=".equalopportunities" testID="gaming-equalopportunities-heading" />
        <ShopButton
          page={{ testID: 'gaming-secondary-cta' }}
          analyticsElement={elements.getOrvoBroadbandCTA2}
        />
      </Block>

      <Block podKey=".faqs" marginTopSize="xl">
        <BrandHeading textType="body1" testID="gaming-faqs-heading" />
        <Questions />
      </Block>

      <StylableSection name={sections.gamingCards} showGutter marginTopSize="m">
        <Legals />
      </StylableSection>
    </Section>
  </CmsScreenWithHero>
);
