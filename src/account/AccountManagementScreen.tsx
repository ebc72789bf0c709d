import { myProfile } from 'config/copy/account';
import { useOAuth2 } from 'core/session/useOAuth2';
import { Button } from 'design/buttons';
import { ComingSoonScreen } from 'design/navigation';
import { signOutAlert } from './signOutAlert';

const { title, signOutModal } = myProfile;

export function AccountManagementScreen() {
  const { logout } = useOAuth2();
  return (
    <ComingSoonScreen title={title}>
      <Button type="secondary" text={signOutModal.title} onPress={() => signOutAlert(logout)} />
    </ComingSoonScreen>
  );
}
