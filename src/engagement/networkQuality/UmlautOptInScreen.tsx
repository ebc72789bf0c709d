import { defaultUmlautPermissionList, type UmlautRunTimePermissionsType } from 'config/remote';
import { PodButton } from 'content/buttons';
import { PodImage } from 'content/media';
import { CmsPageVariant } from 'content/page';
import { findByKey, selectPodByKey } from 'content/page/findContent';
import { Pod, PodText } from 'content/pod';
import { useContentStackPageVariant } from 'content/queries';
import { scrollByKeys } from 'design/frames/scrollByKeys';
import { StylableSection } from 'design/press';
import { LoadingAnimationScreen } from 'design/splash/LoadingAnimationScreen';
import { textStyles, themed, useFontScale, useThemedStyles } from 'design/theme';
import { elements, hubs, screens, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';
import { useSkipUnavailable } from '../useSkipUnavailable';
import { requestLocationPermissions, requestReadPhoneStatePermission } from './permissions';

const { cmsKey } = ScreenRegistry.UMLAUT_OPT_IN;
const podKey = `${cmsKey}.content`;

const questions = new Map([
  ['phone', { ask: requestReadPhoneStatePermission, section: sections.umlautCallConsent }],
  ['location', { ask: requestLocationPermissions, section: sections.umlautLocationConsent }],
]);

type Props = {
  /** Called once the question is visible. */
  onShow: () => void;
  onClose: () => void;
  permissions?: readonly UmlautRunTimePermissionsType[];
};

/**
 * Asks for the permissions that make measurements more precise. Measuring continues without them.
 */
export function UmlautOptInScreen({
  onShow,
  onClose,
  permissions = defaultUmlautPermissionList,
}: Props) {
  const styles = useThemedStyles(createStyles);
  // With large text, the picture would push the text off the screen.
  const hasRoomForPicture = useFontScale() < 1.5;
  const { trackHub, trackPress } = useAnalytics();
  const page = useContentStackPageVariant(cmsKey);
  const ctas = selectPodByKey(page.data, podKey)?.cta;
  const isReady = ['.cta.yes', '.cta.no'].some((key) => findByKey(ctas, podKey + key));
  useSkipUnavailable({ isReady, isLoading: page.isPending && !page.isPaused }, onClose);

  const track = useEffectEvent(() => trackHub(hubs.onboarding, screens.umlautPermissionCapture));
  useEffect(() => track(), []);

  const show = useEffectEvent(onShow);
  useEffect(() => {
    if (isReady) show();
  }, [isReady]);

  async function askForPermissions() {
    for (const { ask, section } of permissions.flatMap((name) => questions.get(name) ?? [])) {
      const isGranted = await ask();
      trackPress(
        section,
        isGranted ? elements.umlautConsentAccepted : elements.umlautConsentRejected,
      );
    }
    onClose();
  }

  if (!isReady) return <LoadingAnimationScreen isPlaceholder />;
  return (
    <CmsPageVariant cmsPageKey={cmsKey}>
      <Pod podKey={podKey}>
        <SafeAreaView role="main" style={styles.screen}>
          <ScrollView {...scrollByKeys} contentContainerStyle={styles.content}>
            {hasRoomForPicture && <PodImage mediaKey=".hero" />}
            <View style={styles.heading}>
              <PodText
                component="heading"
                type="gradient"
                gradientProps={{ gradientStyle: 'mobilePrimaryGradient', textType: 'heading1' }}
                textAlign="center"
                aria-level={1}
                testID="umlaut-heading"
              />
            </View>
            <PodText
              component="body"
              type="markdown"
              additionalStyles={styles.centred}
              additionalContainerStyles={styles.body}
            />
          </ScrollView>
          <StylableSection name={sections.umlautNetworkConsent} style={styles.buttons}>
            <PodButton
              ctaKey=".cta.yes"
              onPress={askForPermissions}
              analyticsElement={elements.umlautYesPlease}
              testID="yes-cta"
            />
            <PodButton
              ctaKey=".cta.no"
              type="plain"
              onPress={onClose}
              analyticsElement={elements.umlautNoThanks}
              testID="no-cta"
            />
          </StylableSection>
        </SafeAreaView>
      </Pod>
    </CmsPageVariant>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  screen: { flex: 1, justifyContent: 'space-between', backgroundColor: colors.white },
  content: { paddingBottom: spacing.m },
  heading: { alignSelf: 'center', width: '80%', marginTop: spacing.l, marginBottom: spacing.s },
  body: { marginHorizontal: spacing.l },
  centred: { ...textStyles.body2, textAlign: 'center' },
  buttons: { gap: spacing.s, padding: spacing.m },
}));
