import { selectCustomer } from 'core/customer';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { useAppSelector } from 'core/store';
import { selectUser } from 'core/store/userSlice';
import { LoadingAnimationScreen } from 'design/splash/LoadingAnimationScreen';
import { SplashContext } from 'design/splash/SplashContext';
import { ErrorLayout } from 'design/status/ErrorLayout';
import { useToastsAboveTabBar } from 'design/tabBar';
import { useFireInitialDeeplink } from 'engagement/push/useFireInitialDeeplink';
import { useRef, useState } from 'react';
import { useBranchInitialisation } from 'webPages/links/useBranchInitialisation';
import { useProfileDeadline } from '../../gates/useProfileDeadline';
import { HubTabs } from './HubTabs';

/** Renders the hubs. The splash covers them until the customer's profile has loaded. */
export function TabNavigator() {
  const { data: customer, error, isPaused } = useUserProfileQuery({}, { select: selectCustomer });
  const { overdue, retry } = useProfileDeadline();
  const { isUKCustomer } = useAppSelector(selectUser);
  const [isAnimationFinished, setIsAnimationFinished] = useState(false);
  useBranchInitialisation(isAnimationFinished);
  useFireInitialDeeplink(isAnimationFinished);
  useToastsAboveTabBar();

  // The profile cannot load while the device is offline, so the tabs open without it. They stay
  // open when the network returns.
  const [wasOffline, setWasOffline] = useState(false);
  if (isPaused && !wasOffline) setWasOffline(true);

  // The error page replaces the tabs. When they return, the tab that a link opened is open again.
  const lastTab = useRef<string>(undefined);
  const failure = error ?? overdue;
  if (failure && !customer) return <ErrorLayout error={failure} onPress={retry} />;
  const isSplashShown = !((customer || wasOffline) && isAnimationFinished);
  return (
    <SplashContext value={isSplashShown}>
      <HubTabs
        isUKCustomer={customer?.isLocaleKnown ? !customer.isROI : isUKCustomer}
        lastTab={lastTab}
      />
      {isSplashShown && <LoadingAnimationScreen setIsAnimationFinished={setIsAnimationFinished} />}
    </SplashContext>
  );
}
