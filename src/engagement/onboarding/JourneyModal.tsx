import { onboardingJourney } from 'config/copy/signIn';
import { useSafeAreaEdges } from 'design/frames/useSafeAreaEdges';
import { themed, useThemedStyles } from 'design/theme';
import { noop } from 'helpers/values';
import type { PropsWithChildren } from 'react';
import { Modal, Platform, StatusBar, View } from 'react-native';

/** On iPhones, the modal is a sheet that starts below the status bar. */
const isSheet = Platform.OS === 'ios';

type Props = PropsWithChildren<{ visible?: boolean; testID: string }>;

/** The customer cannot close this modal. It closes when the journey inside it is complete. */
export function JourneyModal({ children, ...modal }: Props) {
  const styles = useThemedStyles(createStyles);
  const safeArea = useSafeAreaEdges(isSheet && { paddingTop: 0 });
  return (
    <Modal
      {...modal}
      aria-label={onboardingJourney}
      animationType="slide"
      presentationStyle="pageSheet"
      onRequestClose={noop}
    >
      {/* The window behind a sheet is black, so the status bar text has to be light. */}
      {isSheet && <StatusBar barStyle="light-content" />}
      <View style={[styles.sheet, safeArea]}>{children}</View>
    </Modal>
  );
}

const createStyles = themed(({ colors }) => ({
  sheet: { flex: 1, backgroundColor: colors.mainBackground },
}));
