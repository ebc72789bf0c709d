import { consent } from 'platform/consent';
import { type PropsWithChildren, useMemo, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { ConsentMessage } from './ConsentMessage';
import { PrivacyManager } from './PrivacyManager';

const { subscribe, getQuestions } = consent.screens;

/** Draws what the consent service asks. The message stands below the app, and covers nothing. */
export function ConsentScreens({ children }: PropsWithChildren) {
  const { isMessageShown, privacyManager } = useSyncExternalStore(subscribe, getQuestions);
  const insets = useSafeAreaInsets();
  // While it is there, the message keeps clear of the phone's lower edge for everyone.
  const remainingInsets = useMemo(
    () => (isMessageShown ? { ...insets, bottom: 0 } : insets),
    [insets, isMessageShown],
  );

  return (
    <>
      <View style={styles.app}>
        <SafeAreaInsetsContext value={remainingInsets}>{children}</SafeAreaInsetsContext>
      </View>
      {isMessageShown && <ConsentMessage />}
      {privacyManager && <PrivacyManager vendorIds={privacyManager.vendorIds} />}
    </>
  );
}

const styles = StyleSheet.create({ app: { flex: 1, overflow: 'hidden' } });
