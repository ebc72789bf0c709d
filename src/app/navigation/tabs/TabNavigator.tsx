import { selectCustomer } from 'core/customer';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { LoadingAnimationScreen } from 'design/splash/LoadingAnimationScreen';
import { ErrorLayout } from 'design/status/ErrorLayout';
import { useState } from 'react';
import { useBranchInitialisation } from 'web/links/useBranchInitialisation';
import { HubTabs } from './HubTabs';
import { useFireInitialDeeplink } from './useFireInitialDeeplink';

/** The customer's hubs, behind the splash until their profile is there. */
export function TabNavigator() {
  const { data: customer, error, refetch } = useUserProfileQuery({}, { select: selectCustomer });
  const [isAnimationFinished, setIsAnimationFinished] = useState(false);
  useBranchInitialisation(isAnimationFinished);
  useFireInitialDeeplink(isAnimationFinished);

  if (error && !customer) return <ErrorLayout error={error} onPress={refetch} />;
  return (
    <>
      {/* Until we know better, a tab that only some customers have keeps its address. */}
      <HubTabs isUKCustomer={!customer?.isROI} />
      {!(customer && isAnimationFinished) && (
        <LoadingAnimationScreen setIsAnimationFinished={setIsAnimationFinished} />
      )}
    </>
  );
}
