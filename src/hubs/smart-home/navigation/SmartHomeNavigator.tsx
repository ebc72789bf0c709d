import { smartHome } from 'config/copy/smartHome';
import { isUnknown, selectUserProfile } from 'core/customer';
import { getLoadState } from 'core/loading/getLoadState';
import { isFromEarlierRun } from 'core/loading/isFromEarlierRun';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { ScreenWithHeader } from 'design/frames';
import { type HubProps, RouteStack, withOptions, withoutOptions } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { useState } from 'react';
import { SmartHomeManagementScreen } from '../hubScreen/SmartHomeManagementScreen';
import { SmartHomeProspectScreen } from '../hubScreen/SmartHomeProspectScreen';

const hub = {
  name: ScreenNames.SMART_HOME_MANAGEMENT_SCREEN,
  component: SmartHomeManagementScreen,
};
const salesPage = {
  name: ScreenNames.SMART_HOME_PROSPECT_SCREEN,
  component: SmartHomeProspectScreen,
};

/** The first screen opens. The key closes a sales page that has opened too early. */
const getScreens = (hasSmartHome = false) =>
  withOptions(
    { title: smartHome.title },
    hasSmartHome ? [hub, { ...salesPage, navigationKey: hub.name }] : [salesPage, hub],
  );

/**
 * Opens the hub for customers with smart home products, and the sales page for everyone else. The
 * choice is made only once, so a purchase or cancellation changes the screen at the next start.
 */
export function SmartHomeNavigator({ sharedScreens }: HubProps) {
  const profile = useUserProfileQuery({}, { select: selectUserProfile });
  const isMissing = isUnknown(profile.data?.portfolio, ['smartHome']);

  // A profile from an earlier run may be older than a purchase. It can open the sales page, but the
  // first response of this run decides whether the page stays.
  const [hasSmartHome, setHasSmartHome] = useState<boolean>();
  const isCurrent = !isMissing && !isFromEarlierRun(profile);
  if (hasSmartHome === undefined && (profile.data?.hasSmartHome || isCurrent)) {
    setHasSmartHome(profile.data?.hasSmartHome);
  }

  if (!profile.data || isMissing) {
    const { isLoading, isError } = getLoadState(profile);
    return (
      <ScreenWithHeader
        isLoading={isLoading}
        isError={isError || isMissing}
        error={profile.error}
        title={smartHome.title}
        retry={() => profile.refetch()}
      />
    );
  }
  return <RouteStack routes={[...getScreens(hasSmartHome), ...withoutOptions(sharedScreens)]} />;
}
