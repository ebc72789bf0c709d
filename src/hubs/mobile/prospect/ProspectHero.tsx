import { useNavigation } from '@react-navigation/native';
import { mobile } from 'config/copy/mobile';
import { PodButton } from 'content/buttons';
import { Pod, PodText } from 'content/pod';
import { fullWidth } from 'design/buttons';
import { themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';

const headline = {
  type: 'gradient',
  gradientProps: {
    gradientStyle: 'mobilePrimary',
    textType: 'heading1',
    textAlign: 'center',
    bold: true,
  },
} as const;

export function ProspectHero() {
  const styles = useThemedStyles(createStyles);
  const { navigate } = useNavigation();

  function openShop(url: string) {
    if (!url) return;
    navigate(ScreenNames.WEB_VIEW_MODAL, {
      title: mobile.prospect.projectTandem.getOrvoMobile,
      url,
      testID: 'project-tandem-get-orvo-mobile',
    });
  }

  return (
    <Pod podKey=".hero" analyticsName={sections.mobileHeader} marginTopSize="l" showGutter>
      <PodText {...headline} component="heading" testID="project-tandem-title" />
      <PodText {...headline} component="sub_heading" optional testID="project-tandem-sub-title" />
      <PodText
        component="body"
        type="body1"
        center
        style={styles.body}
        testID="project-tandem-body"
      />
      <PodButton
        ctaKey=".cta"
        analyticsElement={elements.projectTandemHeader}
        onPress={openShop}
        containerStyle={fullWidth}
      />
    </Pod>
  );
}

const createStyles = themed(({ spacing }) => ({
  body: { marginTop: spacing.m, marginBottom: spacing.l },
}));
