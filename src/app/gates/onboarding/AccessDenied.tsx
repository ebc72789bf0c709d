import { errors } from 'config/copy/errors';
import { accessDenied, accessDeniedHelpId, accessDeniedLogout } from 'config/copy/signIn';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useLocationName } from 'core/dataLayer/useLocationName';
import { useOAuth2 } from 'core/session/useOAuth2';
import { Button } from 'design/buttons';
import { PressableWithAnalytics } from 'design/press';
import { useHelpId } from 'design/status/useHelpId';
import { GradientText, Text } from 'design/text';
import { HIDDEN_LONG_PRESS_DURATION, themed, useThemedStyles } from 'design/theme';
import { hubs } from 'helpers/analyticsKeys';
import { EventError } from 'helpers/events';
import { getScreenConfig, ScreenRegistry } from 'helpers/screens';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAnalytics } from 'telemetry/analytics/useAnalytics';

const { name, analyticsKey } = getScreenConfig(ScreenRegistry.ACCESS_DENIED);

export function AccessDenied() {
  const styles = useThemedStyles(createStyles);
  const location = useLocationName(name);
  const { logout } = useOAuth2();
  const { trackHub } = useAnalytics();
  const { emitEvent } = useDataLayer();
  const { revealedHelpId, toggleHelpId } = useHelpId();

  const report = useEffectEvent(() => {
    trackHub(hubs.onboarding, analyticsKey);
    emitEvent(EventError.ACCESS_DENIED, location);
  });
  useEffect(() => report(), []);

  return (
    <SafeAreaView style={styles.screen} testID="access-denied-screen">
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.message}>
          <View accessibilityRole="header" aria-level={1}>
            <PressableWithAnalytics
              accessibilityLabel={accessDenied}
              accessibilityHint={errors.iconLongPressA11yHint}
              delayLongPress={HIDDEN_LONG_PRESS_DURATION}
              onLongPress={toggleHelpId}
              testID="access-denied-gradient-text-pressable"
            >
              <GradientText
                text={accessDenied}
                textType="display2"
                gradientStyle="orvoPrimaryGradient"
                textAlign="center"
                testID="access-denied-gradient-text"
              />
            </PressableWithAnalytics>
          </View>
          {!!revealedHelpId && (
            <Text type="body2" center selectable testID="access-denied-tracking-id">
              {accessDeniedHelpId(revealedHelpId)}
            </Text>
          )}
        </View>
        <Button text={accessDeniedLogout} onPress={logout} testID="logoutButton" />
      </ScrollView>
    </SafeAreaView>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.mainBackground },
  page: {
    flexGrow: 1,
    gap: spacing.l,
    paddingHorizontal: spacing.l,
    paddingVertical: spacing['2xl'],
  },
  message: { flexGrow: 1, gap: spacing.l },
}));
