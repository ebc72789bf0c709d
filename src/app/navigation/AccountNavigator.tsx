import { FurtherAccountRows } from 'account/profile/FurtherAccountRows';
import { getDeveloperRows, getDeveloperScreens } from './developerScreens';
import { loadHub } from './loadHub';

const Account = loadHub(
  () => import('account/AccountManagementNavigator'),
  'AccountManagementNavigator',
  () => getDeveloperScreens('inAccount'),
);

/** The account. In a debug build its menu leads to the developers' screens too. */
export const AccountNavigator = () => (
  <FurtherAccountRows value={getDeveloperRows}>
    <Account />
  </FurtherAccountRows>
);
