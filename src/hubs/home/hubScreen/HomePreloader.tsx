import { useContentStackPageVariant } from 'content/queries';
import { HOME_HUB_REWARD_GROUPS, useVipRewards } from 'core/loyalty';
import { useCustomerGuidanceAndActionsQuery } from 'core/operations/customerGuidanceAndActions.generated';
import { useUserProductsQuery } from 'core/operations/userProducts.generated';
import { useVipStatusQuery } from 'core/operations/vipStatus.generated';
import { useServiceCheck } from 'core/serviceCheck/useServiceCheck';
import { useAppSelector } from 'core/store';
import { LoadingAnimationScreen } from 'design/splash/LoadingAnimationScreen';
import { ScreenRegistry } from 'helpers/screens';
import { isEmpty } from 'helpers/values';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { homeHighlights } from '../guidance/useCustomerGuidanceAndActions';

/** Starts Home's first requests, so that they are in flight while the tabs render. */
export function HomePreloader({ children }: PropsWithChildren) {
  // Preloads only if the customer has no onboarding journey to complete, because completing one may
  // change the responses.
  const isReturning = useAppSelector(({ user }) => !!user.canAccessApp && isEmpty(user.actions));
  const [isPreloading, setIsPreloading] = useState(isReturning);

  useEffect(() => {
    const timer = setTimeout(() => setIsPreloading(false));
    return () => clearTimeout(timer);
  }, []);

  return isPreloading ? <FirstQueries /> : children;
}

function FirstQueries() {
  useUserProductsQuery({});
  useContentStackPageVariant(ScreenRegistry.HOME_SCREEN.cmsKey);
  useCustomerGuidanceAndActionsQuery(homeHighlights);
  useServiceCheck();
  useVipStatusQuery({});
  useVipRewards({ rewardGroups: HOME_HUB_REWARD_GROUPS });

  return <LoadingAnimationScreen isPlaceholder />;
}
