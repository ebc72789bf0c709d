import { screens } from 'config/copy';
import { type HubProps, RouteStack, withoutOptions } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { AccountManagementScreen } from './AccountManagementScreen';

export const AccountManagementNavigator = ({ sharedScreens }: HubProps) => (
  <RouteStack
    routes={[
      {
        name: ScreenNames.ACCOUNT_MANAGEMENT_SCREEN,
        component: AccountManagementScreen,
        options: { title: screens.myProfile.title },
      },
      ...withoutOptions(sharedScreens),
    ]}
  />
);
