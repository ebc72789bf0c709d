import { selectCustomer } from 'core/customer';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { useAppSelector } from 'core/store';
import { selectUser } from 'core/store/userSlice';
import { LoadingAnimationScreen } from 'design/splash/LoadingAnimationScreen';
import { ErrorLayout } from 'design/status/ErrorLayout';
import { useFireInitialDeeplink } from 'engagement/push/useFireInitialDeeplink';
import { useState } from 'react';
import { useBranchInitialisation } from 'web/links/useBranchInitialisation';
import { useProfileDeadline } from '../../gates/useProfileDeadline';
import { HubTabs } from './HubTabs';

/** The customer's hubs, behind the splash until their profile is there. */
export function TabNavigator() {
  const { data: customer, error, isPaused } = useUserProfileQuery({}, { select: selectCustomer });
  const { overdue, retry } = useProfileDeadline();
  const { isUKCustomer } = useAppSelector(selectUser);
  const [isAnimationFinished, setIsAnimationFinished] = useState(false);
  useBranchInitialisation(isAnimationFinished);
  useFireInitialDeeplink(isAnimationFinished);

  // Without a network no profile will come. Once open, the tabs stay when the network returns.
  const [wasOffline, setWasOffline] = useState(false);
  if (isPaused && !wasOffline) setWasOffline(true);

  const failure = error ?? overdue;
  if (failure && !customer) return <ErrorLayout error={failure} onPress={retry} />;
  return (
    <>
      <HubTabs isUKCustomer={customer?.isLocaleKnown ? !customer.isROI : isUKCustomer} />
      {!((customer || wasOffline) && isAnimationFinished) && (
        <LoadingAnimationScreen setIsAnimationFinished={setIsAnimationFinished} />
      )}
    </>
  );
}
