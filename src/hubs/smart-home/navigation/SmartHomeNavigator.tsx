import { smartHome } from 'config/copy/smartHome';
import { isUnknown, selectUserProfile } from 'core/customer';
import { getLoadState } from 'core/loading/getLoadState';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { ScreenWithHeader } from 'design/frames';
import { type HubProps, RouteStack, withOptions, withoutOptions } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { useState } from 'react';
import { SmartHomeManagementScreen } from '../hubScreen/SmartHomeManagementScreen';
import { SmartHomeProspectScreen } from '../hubScreen/SmartHomeProspectScreen';

const routes = withOptions({ title: smartHome.title }, [
  { name: ScreenNames.SMART_HOME_MANAGEMENT_SCREEN, component: SmartHomeManagementScreen },
  { name: ScreenNames.SMART_HOME_PROSPECT_SCREEN, component: SmartHomeProspectScreen },
]);

const getSmartHomeScreen = ({ isExistingCustomer }: { isExistingCustomer?: boolean }) =>
  isExistingCustomer
    ? ScreenNames.SMART_HOME_MANAGEMENT_SCREEN
    : ScreenNames.SMART_HOME_PROSPECT_SCREEN;

/**
 * Opens the hub for customers with smart home products, and the sales page for everyone else. A
 * purchase opens the hub, but a cancellation changes the screen only at the next start.
 */
export function SmartHomeNavigator({ sharedScreens }: HubProps) {
  const profile = useUserProfileQuery({}, { select: selectUserProfile });
  const [isExistingCustomer, setIsExistingCustomer] = useState(false);
  if (profile.data?.hasSmartHome && !isExistingCustomer) setIsExistingCustomer(true);

  const isMissing = isUnknown(profile.data?.portfolio, ['smartHome']);
  if (!profile.data || isMissing) {
    const { isLoading, isError } = getLoadState(profile);
    return (
      <ScreenWithHeader
        isLoading={isLoading}
        isError={isError || isMissing}
        title={smartHome.title}
        retry={() => profile.refetch()}
      />
    );
  }
  const firstScreen = getSmartHomeScreen({ isExistingCustomer });
  return (
    <RouteStack
      // A stack keeps its first `initialRouteName`, so the hub needs a new one.
      key={firstScreen}
      initialRouteName={firstScreen}
      routes={[...routes, ...withoutOptions(sharedScreens)]}
    />
  );
}
