import { HeightTakenContext } from 'design/theme';
import { consent } from 'platform/consent';
import { type PropsWithChildren, useMemo, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { ConsentMessage } from './ConsentMessage';
import { PrivacyManager } from './PrivacyManager';

const { subscribe, getQuestions } = consent.screens;

/**
 * Renders the app together with the consent service's questions. The consent message takes up space
 * at the bottom of the window, so it does not cover the app.
 */
export function ConsentScreens({ children }: PropsWithChildren) {
  const { isMessageShown, privacyManager } = useSyncExternalStore(subscribe, getQuestions);
  const [messageHeight, setMessageHeight] = useState(0);
  const insets = useSafeAreaInsets();
  // The consent message already avoids the phone's bottom edge, so the app needs no bottom inset.
  const remainingInsets = useMemo(
    () => (isMessageShown ? { ...insets, bottom: 0 } : insets),
    [insets, isMessageShown],
  );

  return (
    <>
      <View style={styles.app}>
        <HeightTakenContext value={isMessageShown ? messageHeight : 0}>
          <SafeAreaInsetsContext value={remainingInsets}>{children}</SafeAreaInsetsContext>
        </HeightTakenContext>
      </View>
      {isMessageShown && <ConsentMessage onHeightChange={setMessageHeight} />}
      {privacyManager && <PrivacyManager vendorIds={privacyManager.vendorIds} />}
    </>
  );
}

const styles = StyleSheet.create({ app: { flex: 1, overflow: 'hidden' } });
