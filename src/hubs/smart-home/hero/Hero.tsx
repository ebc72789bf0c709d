import { HeroSlide } from 'content/heroSlides/HeroSlide';
import { getHeroSlideFromCmsPod } from 'content/heroSlides/slideRecord';
import { useHeroSlideProps } from 'content/heroSlides/useHeroSlideProps';
import type { ContentPod } from 'core/content';
import { StylableSection } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import {
  SMART_HOME_MANAGEMENT_HERO_POD_KEY,
  SMART_HOME_PROSPECT_HERO_POD_KEY,
} from '../shared/contentKeys';
import { useRequiredPod } from '../shared/useRequiredPod';

type Props = { isExistingCustomer: boolean };

export function Hero({ isExistingCustomer }: Props) {
  const styles = useThemedStyles(createStyles);
  const { hero } = useHero({ isExistingCustomer });

  if (!hero) return null;
  return (
    <StylableSection name={sections.hero} style={styles.hero}>
      <HeroSlide {...hero} />
    </StylableSection>
  );
}

function useHero({ isExistingCustomer }: Props) {
  const pod = useRequiredPod(
    isExistingCustomer ? SMART_HOME_MANAGEMENT_HERO_POD_KEY : SMART_HOME_PROSPECT_HERO_POD_KEY,
  );
  const slide = pod && transformHero(pod);
  const [hero] = useHeroSlideProps(slide ? [slide] : []);
  return { hero };
}

function transformHero(pod: ContentPod) {
  const alone = { slideCount: 1, slideIndex: 0, analyticsSectionName: sections.hero };
  const slide = getHeroSlideFromCmsPod({ pod, ...alone });
  return slide && { ...slide, analyticsElement: `${slide.analyticsElement}-cta` };
}

const createStyles = themed(({ colors, spacing }) => ({
  hero: { paddingBottom: spacing.l, backgroundColor: colors.white },
}));
