import { myProfile } from 'config/copy/account';
import {
  type HubProps,
  loadScreen,
  type Route,
  RouteStack,
  withOptions,
  withoutOptions,
} from 'design/navigation';
import { slideFromRight } from 'design/navigation/slideFromRight';
import { ScreenNames } from 'helpers/screens';
import { LegalInformationModal } from './legal/LegalInformationModal';
import { AccountManagement } from './profile/AccountManagement';

const { title, legalInformation, myPreferences } = myProfile;

const account: Route = {
  name: ScreenNames.ACCOUNT_MANAGEMENT_SCREEN,
  component: AccountManagement,
  options: { title },
};

const cards: Route[] = [
  {
    name: ScreenNames.LEGAL_INFORMATION_SCREENS,
    component: LegalInformationModal,
    options: { title: legalInformation.title },
  },
  {
    name: ScreenNames.PRIVACY_OPTIONS_MODAL,
    component: loadScreen(() => import('./privacy/PrivacyOptionModal'), 'PrivacyOptionModal'),
    options: { title: myPreferences.title },
  },
  {
    name: ScreenNames.TERMS_AND_CONDITIONS_SCREEN,
    component: loadScreen(
      () => import('./legal/TermsAndConditionsModal'),
      'TermsAndConditionsModal',
    ),
    options: { title: legalInformation.termsAndConditions.title },
  },
  {
    name: ScreenNames.MY_ACCOUNT_WEB_VIEW_MODAL,
    component: loadScreen(() => import('./pages/AccountWebViewModal'), 'AccountWebViewModal'),
    options: { title },
  },
];

/** Renders the account's menu and the pages that it opens. */
export const AccountManagementNavigator = ({ sharedScreens }: HubProps) => (
  <RouteStack
    routes={[account, ...withOptions(slideFromRight, [...cards, ...withoutOptions(sharedScreens)])]}
  />
);
