import { logMessages } from 'config/copy/logMessages';
import { vip } from 'config/copy/vip';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLocationName } from 'core/dataLayer/useLocationName';
import { vipRewardsSelector } from 'core/loyalty';
import { useVipRewardsQuery } from 'core/operations/vipRewards.generated';
import { withoutSecrets } from 'helpers/describeFailure';
import { EventError } from 'helpers/events';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { ScreenWithWebView } from 'webPages/screens/ScreenWithWebView';
import { VIP_DEEP_LINK_LOCATION } from '../shared/constants';
import { DeadEnd } from '../shared/DeadEnd';
import { DynamicVIPReward } from './DynamicVIPReward';

type Props = {
  /** The names of the groups, separated by commas. */
  context: string;
  reference: string;
  title?: string;
};

/** Finds a reward among those that the gateway offers the customer, and opens it. */
export function RewardOfGroups({ context, reference, title }: Props) {
  const query = useVipRewardsQuery({ rewardsContext: context }, { select: vipRewardsSelector });
  const offered = query.data?.find(({ analyticsElement }) => analyticsElement === reference);

  // Stored, so that the reward stays open when a refetch no longer lists it, for example after the
  // customer has claimed it.
  const [url, setUrl] = useState('');
  if (!url && offered?.journey.url) setUrl(offered.journey.url);

  return url ? <Journey url={url} title={title} /> : <DeadEnd query={query} />;
}

function readJourney(url: string) {
  try {
    return { id: new URL(url).searchParams.get('id') };
  } catch (error) {
    return { error };
  }
}

function Journey({ url, title }: { url: string; title?: string }) {
  const { emitEvent } = useDataLayer();
  const location = useLocationName(VIP_DEEP_LINK_LOCATION);
  const { id, error } = useMemo(() => readJourney(url), [url]);

  const report = useEffectEvent(() =>
    emitEvent(EventError.DEEP_LINK_ERROR, location, {
      message: logMessages.deepLink.vipRewardUrlError(withoutSecrets(url)),
      error,
    }),
  );
  useEffect(() => {
    if (error) report();
  }, [error]);

  if (error) return <DeadEnd />;
  if (id) return <DynamicVIPReward id={id} />;
  return (
    <ScreenWithWebView url={url} title={title || vip.title} testID="vantor-vip-stretch-deep-link" />
  );
}
