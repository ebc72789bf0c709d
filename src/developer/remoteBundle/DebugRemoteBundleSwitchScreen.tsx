import { ModalWithHeader } from 'design/frames';
import { OutlinedTextInput } from 'design/inputs';
import { LoadingSpinner } from 'design/spinners';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { useState } from 'react';
import { View } from 'react-native';
import { AnimatedBundleSwitchButton } from './AnimatedBundleSwitchButton';
import { useBundleSwitch } from './useBundleSwitch';

const FIELD = 'PR number';

/** Runs the scripts of a pull request instead of the build's own. */
export function DebugRemoteBundleSwitchScreen() {
  const styles = useThemedStyles(createStyles);
  const [input, setInput] = useState('');
  const { prValue, hasLaunchArguments, isBusy, switchBundle } = useBundleSwitch();

  return (
    <ModalWithHeader backgroundColour={styles.background}>
      <View style={styles.page}>
        <Text type="display1" center accessibilityRole="header">
          Load remote bundle
        </Text>
        <Text type="display1" center>
          Current PR: {prValue}
        </Text>
        <OutlinedTextInput
          title={input ? FIELD : undefined}
          placeholder={FIELD}
          accessibilityLabel={FIELD}
          value={input}
          onChangeText={setInput}
        />
        {hasLaunchArguments && (
          <Text type="body1">
            You have launch arguments loaded which can corrupt the bundle switching. Please re-open
            the app without launch arguments before switching branches in app.
          </Text>
        )}
        {isBusy && <LoadingSpinner animating />}
        <View style={styles.spacer} />
        <AnimatedBundleSwitchButton input={input} switchBundle={() => switchBundle(input)} />
      </View>
    </ModalWithHeader>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  background: { backgroundColor: colors.white },
  page: { flexGrow: 1, gap: spacing.l, padding: spacing.l },
  spacer: { flexGrow: 1 },
}));
