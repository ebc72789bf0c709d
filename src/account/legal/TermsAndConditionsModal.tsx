import { useNavigation } from '@react-navigation/native';
import { myProfile } from 'config/copy/account';
import { CmsModal } from 'content/frames';
import { Pod, PodSection, SectionText, usePodSection } from 'content/pod';
import { ButtonWithIcon } from 'design/buttons';
import { ChevronRight } from 'design/icons';
import { themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { device } from 'platform/device';

export function TermsAndConditionsModal() {
  const styles = useThemedStyles(createStyles);
  const body = <SectionText component="body" type="markdown" />;

  return (
    <CmsModal
      cmsKey={ScreenRegistry.TERMS_AND_CONDITIONS_SCREEN}
      title={myProfile.legalInformation.termsAndConditions.title}
    >
      <Pod podKey=".legalInformation" style={styles.terms}>
        <PodSection sectionKey="appTermsAndConditions">{body}</PodSection>
        <PodSection sectionKey="appComplaints" analyticsName={sections.complaints}>
          {body}
          <CodeOfPracticeLink />
        </PodSection>
        {device.os === 'ios' && <PodSection sectionKey="iTunesTerms">{body}</PodSection>}
        <PodSection sectionKey="appTermsAboutInformationCollectionAndUsage">{body}</PodSection>
      </Pod>
    </CmsModal>
  );
}

function CodeOfPracticeLink() {
  const styles = useThemedStyles(createStyles);
  const { navigate } = useNavigation();
  const { text, url } = usePodSection().helpers.getCta('complaintsCodeOfPractice') ?? {};
  if (!text || !url) return null;

  const open = () =>
    navigate(ScreenNames.WEB_VIEW_MODAL, {
      title: text,
      url,
      testID: 'Complaints-Code-Of-Practice-Webview-Modal',
      isFirstScreen: 'false',
    });

  return (
    <ButtonWithIcon
      text={text}
      textType="mediumBodyBlue18"
      trailingIcon={ChevronRight}
      iconState="blue"
      accessibilityRole="link"
      onPress={open}
      containerStyle={styles.link}
      analyticsElement={elements.complaintsCodeOfPractice}
      testID="complaints-code-of-practice-button"
    />
  );
}

const createStyles = themed(({ spacing }) => ({
  terms: { paddingVertical: spacing.s, paddingHorizontal: spacing.m },
  link: { justifyContent: 'center', marginBottom: spacing.m },
}));
