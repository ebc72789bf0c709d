import { myProfile } from 'config/copy/account';
import { useOAuth2 } from 'core/session/useOAuth2';
import { Button } from 'design/buttons';
import { ComingSoonScreen } from 'design/navigation';
import { useConsentContext } from 'telemetry/consent/useConsentContext';
import { signOutAlert } from './signOutAlert';

const { title, myPreferences, signOutModal } = myProfile;

export function AccountManagementScreen() {
  const { logout } = useOAuth2();
  const { navigateToConsentManager } = useConsentContext();
  return (
    <ComingSoonScreen title={title}>
      <Button
        type="secondary"
        text={myPreferences.title}
        onPress={navigateToConsentManager}
        testID="my-preferences-tile"
      />
      <Button type="secondary" text={signOutModal.title} onPress={() => signOutAlert(logout)} />
    </ComingSoonScreen>
  );
}
