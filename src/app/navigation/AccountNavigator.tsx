import { FurtherAccountRows } from 'account/profile/FurtherAccountRows';
import { getDeveloperRows, getDeveloperScreens } from './developerScreens';
import { loadHub } from './loadHub';

const Account = loadHub(
  () => import('account/AccountManagementNavigator'),
  'AccountManagementNavigator',
  () => getDeveloperScreens('inAccount'),
);

/** The account screens. In debug builds, the account menu also links to the developer screens. */
export const AccountNavigator = () => (
  <FurtherAccountRows value={getDeveloperRows}>
    <Account />
  </FurtherAccountRows>
);
