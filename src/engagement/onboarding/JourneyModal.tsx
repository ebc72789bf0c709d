import { onboardingJourney } from 'config/copy/signIn';
import { themed, useThemedStyles } from 'design/theme';
import { noop } from 'helpers/values';
import type { PropsWithChildren } from 'react';
import { Modal } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

type Props = PropsWithChildren<{ visible?: boolean; testID: string }>;

/** The customer cannot close this modal. It closes when the journey inside it is complete. */
export function JourneyModal({ children, ...modal }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <Modal
      {...modal}
      aria-label={onboardingJourney}
      animationType="slide"
      presentationStyle="pageSheet"
      onRequestClose={noop}
    >
      <SafeAreaView style={styles.sheet}>{children}</SafeAreaView>
    </Modal>
  );
}

const createStyles = themed(({ colors }) => ({
  sheet: { flex: 1, backgroundColor: colors.mainBackground },
}));
