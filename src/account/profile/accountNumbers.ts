import { myProfile } from 'config/copy/account';
import { KovaRemoteConfig } from 'config/remote';
import type { Customer, Portfolio } from 'core/customer';

const labels = myProfile.profileSummary.accountDisplayText;

/**
 * Returns the label of the account that television, broadband and talk share. The label names those
 * of the three that the customer has.
 */
function displayAccountText({ tv, hasBroadbandOrTalk }: Portfolio) {
  if (tv) return hasBroadbandOrTalk ? labels.tvAndBroadbandOrTalk : labels.tv;
  return hasBroadbandOrTalk ? labels.broadbandOrTalk : undefined;
}

/** Returns a line for each of the customer's accounts. */
export function listAccountNumbers({ portfolio, accounts }: Customer) {
  const showsSmartHome = KovaRemoteConfig.FEATURE_FLAG_SHOW_SMART_HOME_ACCOUNT_NUMBER;
  const lines = [
    {
      testID: 'my-account-lumira-account-number',
      account: accounts.zelt,
      label: portfolio.zelt && labels.lumira,
    },
    {
      testID: 'my-account-display-account-text',
      account: accounts.triplePlay,
      label: displayAccountText(portfolio),
    },
    {
      testID: 'my-mobile-account-number',
      account: accounts.mobile,
      label: accounts.mobile?.accountNumber && labels.mobile,
    },
    {
      testID: 'my-smart-home-account-number',
      account: accounts.smartHome,
      label:
        showsSmartHome &&
        portfolio.smartHome &&
        accounts.smartHome?.accountNumber &&
        labels.smartHome,
    },
  ];

  return lines.flatMap(({ testID, account, label }) =>
    label ? { testID, accountDetailsText: label, accountNumber: account?.accountNumber ?? '' } : [],
  );
}
