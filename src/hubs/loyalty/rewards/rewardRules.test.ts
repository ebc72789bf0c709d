import { type VipReward, VipRewardType } from 'core/loyalty/vipRewardsSelector';
import { measureGiftCards } from './giftCards/measureGiftCards';
import { getHeroSlidesFromVipRewards } from './hero/getHeroSlidesFromVipRewards';

const reward = (heading: string, changes?: Partial<VipReward>): VipReward => ({
  heading,
  subHeading: 'On us',
  image: { url: 'picture' },
  journey: { url: '/vip', label: 'Go' },
  type: VipRewardType.Orvo,
  group: 'hero-rewards',
  analyticsSectionName: 'hero-rewards-orvo-reward',
  analyticsElement: heading,
  analyticsPosition: 1,
  ...changes,
});

test('the hero shows the first four complete rewards, and counts only these', () => {
  const slides = getHeroSlidesFromVipRewards([
    reward('No button', { journey: { url: '/vip', label: '' } }),
    reward('No picture', { image: null }),
    reward('No text', { subHeading: undefined }),
    ...['A', 'B', 'C', 'D', 'E'].map((heading) => reward(heading)),
  ]);
  expect(slides.map(({ heading }) => heading)).toEqual(['A', 'B', 'C', 'D']);
  expect(slides[3]?.accessibilityLabel).toBe('D. On us. Go. Item 4 of 4.');
});

test.each([
  [360, 2, 148],
  [390, 2, 163],
  [1000, 4.07, 222],
])('a window of %i shows %d gift cards, each %i wide', (window, count, width) => {
  expect(measureGiftCards(window)).toEqual({
    numberOfTilesOnDisplay: expect.closeTo(count),
    width: expect.closeTo(width),
  });
});
