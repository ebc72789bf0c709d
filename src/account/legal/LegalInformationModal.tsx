import { useNavigation } from '@react-navigation/native';
import { myProfile } from 'config/copy/account';
import { ModalWithHeader } from 'design/frames';
import { ExternalLink, ThemedIcon } from 'design/icons';
import { NavigationListItem } from 'design/lists/NavigationListItem';
import { Section } from 'design/press';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { Divider } from 'design/tiles';
import { elements, screens, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { device } from 'platform/device';
import { useTrackedScreen } from 'telemetry/analytics/useTrackedScreen';
import { usePushUserToBrowser } from 'webPages/browser/usePushUserToBrowser';
import { formattedVersion, Versioning } from './formattedVersion';

const PRIVACY_NOTICE = '/help/articles/orvo-privacy-and-cookies-notice';

const texts = myProfile.legalInformation;

export function LegalInformationModal() {
  const styles = useThemedStyles(createStyles);
  const { navigate } = useNavigation();
  const { pushUserToBrowser } = usePushUserToBrowser();
  useTrackedScreen(screens.legalInformation);

  return (
    <ModalWithHeader title={texts.title} testID="legal-information-modal">
      <Divider />
      <Section name={sections.legalInformation}>
        <NavigationListItem
          title={texts.termsAndConditions.title}
          onPress={() => navigate(ScreenNames.TERMS_AND_CONDITIONS_SCREEN)}
          analyticsElement={elements.termsAndConditions}
          testID="legal-terms-and-conditions"
        />
        <NavigationListItem
          title={texts.privacyAndCookiesNotice.title}
          onPress={() => pushUserToBrowser(PRIVACY_NOTICE)}
          analyticsElement={elements.privacyAndCookies}
          testID="legal-privacy-and-cookies-notice"
        >
          <ThemedIcon Icon={ExternalLink} size={24} />
        </NavigationListItem>
      </Section>
      <Text type="caption" style={styles.version}>
        {texts.appVersion}: {formattedVersion(device.readableVersion, Versioning.Patch)}
      </Text>
    </ModalWithHeader>
  );
}

const createStyles = themed(({ spacing }) => ({
  version: { marginTop: spacing.m, marginLeft: spacing.l },
}));
