import { vip } from 'config/copy/vip';
import { CmsScreenWithHero } from 'content/frames';
import type { HeroSlideRecord } from 'content/heroSlides/slideRecord';
import { getLoadState } from 'core/loading/getLoadState';
import { tierNameFromTierCodeMap, useVipRewards, VIP_HUB_REWARD_GROUPS } from 'core/loyalty';
import { Rows } from 'design/lists/Rows';
import { DataRefetchProvider } from 'design/press';
import { hubs, screens } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { toTitleCase } from 'helpers/text';
import { useState } from 'react';
import { useHubReport } from 'telemetry/analytics/useHubReport';
import { useHeroRewards, VIPScreenHeroCarousel } from '../rewards/hero/VIPScreenHeroCarousel';
import { rewardRows } from './rewardRows';

type Props = { tierCode: string; testID: string };

type Shown = Pick<HeroSlideRecord, `analytics${'SectionName' | 'Position' | 'Element'}`>;

const toTile = ({ analyticsSectionName, analyticsPosition, analyticsElement }: Shown) => ({
  key: `${analyticsSectionName}:p${analyticsPosition}`,
  value: { analyticsElement },
});

/** The VIP hub as members see it. */
export function VIPRegisteredLayout({ tierCode, testID }: Props) {
  const tierName = toTitleCase(tierNameFromTierCodeMap[tierCode]);
  const rewards = useVipRewards({ rewardGroups: VIP_HUB_REWARD_GROUPS });
  // Starts loading the hero's rewards together with the page, because the hero itself renders only
  // after the page has loaded.
  const heroRewards = useHeroRewards();
  const [slides, setSlides] = useState<readonly HeroSlideRecord[]>();

  const rows = rewardRows
    .map((row) => ({
      ...row,
      items: rewards.data?.filter(({ group }) => group === row.group) ?? [],
    }))
    .filter(({ items }) => items.length > 0);

  const shown = slides && rewards.data && [...slides, ...rows.flatMap(({ items }) => items)];
  useHubReport(hubs.vip, screens.main, shown && { tiles: shown.map(toTile) });

  const { isLoading: isMissing, isError } = getLoadState(rewards);

  return (
    <CmsScreenWithHero
      cmsKey={ScreenRegistry.VIP_SCREEN}
      isPageOptional
      profilerId={ScreenRegistry.VIP_SCREEN.name}
      title={tierName ? `${vip.title} ${tierName}` : vip.title}
      hero={<VIPScreenHeroCarousel onSlideListDefined={setSlides} />}
      isLoading={isMissing && !heroRewards.data}
      isError={isError}
      error={rewards.error}
      retry={() => {
        rewards.refetch();
        heroRewards.refetch();
      }}
      hasPaddingBottom
      testID={testID}
    >
      <DataRefetchProvider onFocusRefetch={rewards.refetch}>
        <Rows
          rows={rows.map(({ group, Rewards, ...row }, position) => ({
            key: group,
            startsBelowFold: position === 1,
            when: true,
            element: <Rewards {...row} gradientTier={tierName} />,
          }))}
        />
      </DataRefetchProvider>
    </CmsScreenWithHero>
  );
}
