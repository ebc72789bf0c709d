import { smartHome } from 'config/copy/smartHome';
import { isUnknown, selectUserProfile } from 'core/customer';
import { getLoadState } from 'core/loading/getLoadState';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { ScreenWithHeader } from 'design/frames';
import { type HubProps, RouteStack, withOptions, withoutOptions } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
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
 * Opens the hub for customers with smart home products, and the sales page for everyone else. The
 * choice is made only once, so a purchase or cancellation changes the screen at the next start.
 */
export function SmartHomeNavigator({ sharedScreens }: HubProps) {
  const profile = useUserProfileQuery({}, { select: selectUserProfile });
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
  return (
    <RouteStack
      initialRouteName={getSmartHomeScreen({ isExistingCustomer: profile.data.hasSmartHome })}
      routes={[...routes, ...withoutOptions(sharedScreens)]}
    />
  );
}
