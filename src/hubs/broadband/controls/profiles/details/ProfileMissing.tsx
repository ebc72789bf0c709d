import { groups } from 'config/copy/homeWifi/profiles';
import { ErrorLayout } from 'design/status';
import { spacingScale } from 'design/theme';
import { ScreenNames } from 'helpers/screens';
import { useCorvNavigation } from '../../../network/opening';
import { showPage } from '../showPage';

const texts = groups.groupDetails.missing;

/** Shown if the hub has loaded but does not list the profile. */
export function ProfileMissing() {
  const navigation = useCorvNavigation();
  return (
    <ErrorLayout
      title={texts.title}
      bodyText={texts.body}
      buttonText={texts.button}
      onPress={() => showPage(navigation, ScreenNames.CORV_PROFILES_SCREEN)}
      hideLogout
      containerStyle={{ paddingBottom: spacingScale.l }}
      testID="profile-missing"
    />
  );
}
