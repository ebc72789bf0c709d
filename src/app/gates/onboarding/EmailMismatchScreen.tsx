import { signOutAlert } from 'account/signOutAlert';
import { emailMismatch as texts } from 'config/copy/signIn';
import { useOAuth2 } from 'core/session/useOAuth2';
import { Button } from 'design/buttons';
import { Alert, ThemedIcon } from 'design/icons';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

type Props = { setSeenEmailMismatchScreen: (isSeen: boolean) => void };

/**
 * Asks customers who signed in with a different email address from their account's whether they
 * meant to. Not shown to anyone yet, because `useEmailIdentity` cannot tell which address they used.
 */
export function EmailMismatchScreen({ setSeenEmailMismatchScreen }: Props) {
  const styles = useThemedStyles(createStyles);
  const { logout } = useOAuth2();

  const stay = () => setSeenEmailMismatchScreen(true);
  const changeAccount = () => {
    setSeenEmailMismatchScreen(true);
    signOutAlert(logout);
  };

  return (
    <SafeAreaView style={styles.screen} testID="email-mismatch-screen">
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.message}>
          <ThemedIcon Icon={Alert} size={72} state="error" />
          <Text type="body1" center role="heading" aria-level={1}>
            {texts.title}
          </Text>
          <Text type="body2" center>
            {texts.body}
          </Text>
        </View>
        <Button text={texts.logoutCTA} onPress={changeAccount} testID="logout-cta" />
        <Button type="secondary" text={texts.continueCTA} onPress={stay} testID="continue-cta" />
      </ScrollView>
    </SafeAreaView>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.mainBackground },
  page: { flexGrow: 1, gap: spacing.s, padding: spacing.l },
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.l },
}));
