import { smartHome } from 'config/copy/smartHome';
import { selectUserProfile } from 'core/customer/selectors';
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

/** The first screen is chosen once: what is bought or cancelled later counts from the next start. */
export function SmartHomeNavigator({ sharedScreens }: HubProps) {
  const { data, isPending, isFetched } = useUserProfileQuery({}, { select: selectUserProfile });

  // A query that has failed is pending again while it is tried anew; the stack stays.
  if (isPending && !isFetched) return <ScreenWithHeader title={smartHome.title} isLoading />;
  return (
    <RouteStack
      initialRouteName={getSmartHomeScreen({ isExistingCustomer: data?.hasSmartHome })}
      routes={[...routes, ...withoutOptions(sharedScreens)]}
    />
  );
}
