import { myProfile } from 'config/copy/account';
import { type HubProps, RouteStack, withoutOptions } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { AccountManagementScreen } from './AccountManagementScreen';

export const AccountManagementNavigator = ({ sharedScreens }: HubProps) => (
  <RouteStack
    routes={[
      {
        name: ScreenNames.ACCOUNT_MANAGEMENT_SCREEN,
        component: AccountManagementScreen,
        options: { title: myProfile.title },
      },
      ...withoutOptions(sharedScreens),
    ]}
  />
);
