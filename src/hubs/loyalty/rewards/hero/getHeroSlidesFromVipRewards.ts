import { vip } from 'config/copy/vip';
import {
  getHeroSlideAccessibilityLabel,
  type HeroSlideRecord,
} from 'content/heroSlides/slideRecord';
import type { VipReward } from 'core/loyalty';

const MOST_SLIDES = 4;

const toSlide = (reward: VipReward): HeroSlideRecord => ({
  title: vip.title,
  heading: reward.heading,
  body: reward.subHeading,
  imageUrl: reward.image?.url ?? undefined,
  ctaLink: reward.journey.url,
  ctaText: reward.journey.label,
  analyticsElement: reward.analyticsElement,
  analyticsSectionName: reward.analyticsSectionName,
  analyticsPosition: reward.analyticsPosition,
});

const isComplete = ({ heading, body, imageUrl, ctaLink, ctaText }: HeroSlideRecord) =>
  [heading, body, imageUrl, ctaLink, ctaText].every(Boolean);

export const getHeroSlidesFromVipRewards = (rewards: readonly VipReward[]): HeroSlideRecord[] =>
  rewards
    .map(toSlide)
    .filter(isComplete)
    .slice(0, MOST_SLIDES)
    .map((slide, slideIndex, { length: slideCount }) => ({
      ...slide,
      accessibilityLabel: getHeroSlideAccessibilityLabel({ ...slide, slideIndex, slideCount }),
    }));
