import { myProfile } from 'config/copy/account';
import { selectCustomer } from 'core/customer';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { useOAuth2 } from 'core/session/useOAuth2';
import { useAppSelector } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import { ModalWithHeader } from 'design/frames';
import { Section } from 'design/press';
import { Divider } from 'design/tiles';
import { sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { use } from 'react';
import { useTrackedScreen } from 'telemetry/analytics/useTrackedScreen';
import { useConsentContext } from 'telemetry/consent/useConsentContext';
import { signOutAlert } from '../signOutAlert';
import { AccountManagementNavTile } from './AccountManagementNavTile';
import { listAccountRows } from './accountRows';
import { FurtherAccountRows } from './FurtherAccountRows';
import { ProfileSummary } from './ProfileSummary';
import { useHasPrivacyOptions } from './useHasPrivacyOptions';

/** Renders "My Profile". Does not wait for any request, so that customers can always sign out. */
export function AccountManagement() {
  const { data: customer } = useUserProfileQuery({}, { select: selectCustomer });
  const isGuest = useAppSelector(({ user }) => user.isGuest);
  const { isSourcePointEnabled } = useAppSelector(selectUserConsents);
  const hasPrivacyOptions = useHasPrivacyOptions();
  const { navigateToConsentManager } = useConsentContext();
  const { logout } = useOAuth2();
  const getFurtherRows = use(FurtherAccountRows);
  useTrackedScreen(ScreenRegistry.ACCOUNT_MANAGEMENT_SCREEN.analyticsKey);

  const rows = listAccountRows({
    firstName: customer?.firstName,
    isGuest,
    hasConsents: isSourcePointEnabled,
    hasPrivacyOptions,
    openConsentManager: navigateToConsentManager,
    furtherRows: getFurtherRows(),
    signOut: () => signOutAlert(logout),
  });

  return (
    <ModalWithHeader title={myProfile.title} isFirstScreen testID="my-account-management-modal">
      {customer && <ProfileSummary customer={customer} />}
      <Divider />
      <Section name={sections.accountManagement}>
        {rows.map((row) => (
          <AccountManagementNavTile key={row.testID} {...row} />
        ))}
      </Section>
    </ModalWithHeader>
  );
}
