import { useNavigation } from '@react-navigation/native';
import { CmsModal } from 'content/frames';
import { Pod } from 'content/pod';
import { NavigationListItem } from 'design/lists/NavigationListItem';
import { Divider } from 'design/tiles';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { useConsentContext } from 'telemetry/consent/useConsentContext';

/**
 * Links to the consents and to the settings of the network measurement. Only for phones that can
 * measure the network.
 */
export function PrivacyOptionModal() {
  const { navigate } = useNavigation();
  const { navigateToConsentManager } = useConsentContext();

  return (
    <CmsModal cmsKey={ScreenRegistry.PRIVACY_OPTIONS_MODAL}>
      <Pod podKey="zuviz3.privacyOptions" analyticsName={sections.userAction}>
        {({ getText }) => (
          <>
            <Divider />
            <NavigationListItem
              title={getText().heading}
              onPress={navigateToConsentManager}
              analyticsElement={elements.cookiePermission}
              testID="cookie-permission"
            />
            <NavigationListItem
              title={getText().sub_heading}
              onPress={() => navigate(ScreenNames.UMLAUT_OPT_OUT)}
              analyticsElement={elements.networkDataCollection}
              testID="network-data-collection"
            />
          </>
        )}
      </Pod>
    </CmsModal>
  );
}
