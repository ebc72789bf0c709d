import { myProfile as texts } from 'config/copy/account';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { toKebabCase } from 'helpers/toKebabCase';
import type { NavTileProps } from './AccountManagementNavTile';

export type AccountRow = NavTileProps & { testID: string; when?: boolean };

type Facts = {
  firstName?: string | null;
  isGuest: boolean;
  /** True once the consent platform has returned the customer's choices. */
  hasConsents: boolean;
  /** True if there are privacy options besides the consents. */
  hasPrivacyOptions: boolean;
  openConsentManager(): void;
  furtherRows: readonly AccountRow[];
  signOut(): void;
};

type WebPage =
  `my${'Details' | 'Orders' | 'Messages' | 'HelpRequests' | 'Documents' | 'Contracts'}`;

const webPage = (contentKey: WebPage, analyticsElement: string): AccountRow => ({
  title: texts[contentKey].title,
  screenName: ScreenNames.MY_ACCOUNT_WEB_VIEW_MODAL,
  contentKey,
  analyticsElement,
  testID: `${toKebabCase(contentKey)}-tile`,
});

/** Returns the rows of the account's menu, from top to bottom. */
export function listAccountRows(now: Facts) {
  const rows: AccountRow[] = [
    webPage('myDetails', elements.myDetails),
    { ...webPage('myOrders', elements.viewMyOrder), when: now.isGuest === false },
    webPage('myMessages', elements.myMessages),
    webPage('myHelpRequests', elements.myHelpRequests),
    webPage('myDocuments', elements.myDocuments),
    webPage('myContracts', elements.myContracts),
    {
      when: now.hasConsents,
      title: texts.myPreferences.title,
      testID: 'my-preferences-tile',
      ...(now.hasPrivacyOptions
        ? {
            screenName: ScreenNames.PRIVACY_OPTIONS_MODAL,
            analyticsElement: elements.privacyOptions,
          }
        : { onPress: now.openConsentManager, analyticsElement: elements.myPreferences }),
    },
    {
      title: texts.legalInformation.title,
      screenName: ScreenNames.LEGAL_INFORMATION_SCREENS,
      analyticsElement: elements.legalInformation,
      testID: 'legal-information-tile',
    },
    ...now.furtherRows,
    {
      title: texts.signOut.title(now.firstName ?? ''),
      textType: 'navListItemAction',
      isTitlePII: true,
      accessibilityRole: 'button',
      onPress: now.signOut,
      analyticsElement: elements.signOut,
      testID: 'sign-out-tile',
    },
  ];
  return rows.flatMap(({ when = true, ...row }) => (when ? row : []));
}
