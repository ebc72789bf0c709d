import type { VipRewardsQuery } from 'core/operations/vipRewards.generated';
import { vipRewardsSelector } from './vipRewardsSelector';

type Sent = NonNullable<NonNullable<VipRewardsQuery['vip']>['rewards']>[number];

const reward: Sent = {
  heading: 'Cinema tickets',
  subHeading: null,
  image: null,
  journey: { url: '/cinema', label: null },
  type: 'ORVO',
  group: 'recurring-rewards',
  analytics: null,
};

const select = (...changes: Partial<Sent>[]) =>
  vipRewardsSelector({ vip: { rewards: changes.map((change) => ({ ...reward, ...change })) } });

test('drops rewards without a link or of an unknown type, and does not count them', () => {
  const kept = { url: '', label: null };
  expect(select({ type: 'UNKNOWN' }, { journey: null }, { journey: kept })).toEqual([
    {
      heading: 'Cinema tickets',
      image: null,
      journey: { url: '' },
      type: 'Orvo',
      group: 'recurring-rewards',
      analyticsSectionName: 'rewards-on-repeat-orvo-reward',
      analyticsElement: '<untitled>',
      analyticsPosition: 1,
    },
  ]);
});

test('counts positions separately for each group, even if two groups share a section', () => {
  const rewards = select(
    { group: 'homescreen-rewards' },
    { group: 'personalised-rewards' },
    { group: 'homescreen-rewards', type: 'STRETCH' },
    { group: 'hero-rewards' },
  );
  expect(rewards.map((each) => `${each.analyticsSectionName} ${each.analyticsPosition}`)).toEqual([
    'rewards-for-you-orvo-reward 1',
    'rewards-for-you-orvo-reward 1',
    'rewards-for-you-stretch-reward 2',
    'hero-rewards-orvo-reward 1',
  ]);
});
