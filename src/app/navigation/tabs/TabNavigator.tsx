import { selectCustomer } from 'core/customer';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { useAppSelector } from 'core/store';
import { selectUser } from 'core/store/userSlice';
import { LoadingAnimationScreen } from 'design/splash/LoadingAnimationScreen';
import { ErrorLayout } from 'design/status/ErrorLayout';
import { useFireInitialDeeplink } from 'engagement/push/useFireInitialDeeplink';
import { useState } from 'react';
import { useBranchInitialisation } from 'web/links/useBranchInitialisation';
import { HubTabs } from './HubTabs';

/** The customer's hubs, behind the splash until their profile is there. */
export function TabNavigator() {
  const {
    data: customer,
    error,
    isPaused,
    refetch,
  } = useUserProfileQuery({}, { select: selectCustomer });
  const { isUKCustomer } = useAppSelector(selectUser);
  const [isAnimationFinished, setIsAnimationFinished] = useState(false);
  useBranchInitialisation(isAnimationFinished);
  useFireInitialDeeplink(isAnimationFinished);

  // Without a network no profile will come. Once open, the tabs stay when the network returns.
  const [wasOffline, setWasOffline] = useState(false);
  if (isPaused && !wasOffline) setWasOffline(true);

  if (error && !customer) return <ErrorLayout error={error} onPress={refetch} />;
  return (
    <>
      <HubTabs isUKCustomer={customer?.isLocaleKnown ? !customer.isROI : isUKCustomer} />
      {!((customer || wasOffline) && isAnimationFinished) && (
        <LoadingAnimationScreen setIsAnimationFinished={setIsAnimationFinished} />
      )}
    </>
  );
}
