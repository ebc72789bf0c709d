import * as texts from 'config/copy/signIn';
import { useOAuth2 } from 'core/session/useOAuth2';
import { isSignInRedirect } from 'core/signIn/isSignInRedirect';
import { useAppSelector } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import { Section } from 'design/press';
import { SpinnerOverlayButton } from 'design/spinners/SpinnerOverlayButton';
import { GradientText } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { noop } from 'helpers/values';
import { incomingAddresses } from 'platform/incomingAddresses';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';

export function LoginScreen() {
  const styles = useThemedStyles(createStyles);
  const { login } = useOAuth2();
  const { trackScreen } = useAnalytics();
  const { adobeAnalyticsConsent } = useAppSelector(selectUserConsents);
  const [isActive, setIsActive] = useState(false);

  useEffect(() => {
    if (adobeAnalyticsConsent) trackScreen(ScreenNames.LOGIN_SCREEN);
  }, [adobeAnalyticsConsent, trackScreen]);

  async function start(redirect?: string) {
    setIsActive(true);
    await login(redirect);
    setIsActive(false);
  }

  // On Android, the sign-in page stays open if the customer returns to the app by its icon. They can
  // still finish it, even if Android has ended the app in the meantime.
  const finish = useEffectEvent((url: string | null) => {
    if (url && isSignInRedirect(url)) start(url);
  });
  useEffect(() => {
    // After a sign-out, this is still the same address. The sign-in accepts each redirect only once.
    incomingAddresses.getLaunchAddress().then(finish, noop);
    return incomingAddresses.subscribe(finish);
  }, []);

  return (
    <SafeAreaView style={styles.screen} testID="oauth2-login-screen">
      <View accessible role="heading" aria-level={1}>
        <GradientText
          text={texts.login}
          textType="display2"
          gradientStyle="orvoPrimaryGradient"
          textAlign="center"
          testID="get-setup-text"
        />
      </View>
      <Section name={sections.customerActions}>
        <SpinnerOverlayButton
          text={texts.continue}
          activeText={texts.continue}
          isActive={isActive}
          transparentOverlay
          onPress={() => start()}
          analyticsElement={elements.login}
          testID="oauth-login"
        />
      </Section>
    </SafeAreaView>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  screen: {
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: spacing.l,
    paddingVertical: spacing['2xl'],
    backgroundColor: colors.mainBackground,
  },
}));
