import { CmsModal } from 'content/frames';
import { Pod } from 'content/pod';
import { themed, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { View } from 'react-native';
import type { WithParams } from '../params';
import { CloseButton } from './CloseButton';
import { OutcomeMessage } from './OutcomeMessage';

export function DevicePrioritisationEnded({ route }: WithParams<{ deviceName?: string }>) {
  const styles = useThemedStyles(createStyles);

  return (
    <CmsModal
      cmsKey={ScreenRegistry.CORV_DEVICE_PRIORITISATION_ENDED}
      isFirstScreen
      showTitle={false}
    >
      <Pod
        podKey=".prioritisationEnded.pod"
        fieldData={{ deviceName: route.params?.deviceName }}
        style={styles.column}
      >
        <View style={styles.message}>
          <OutcomeMessage headingType="display5" testID="prioritisation-ended" />
        </View>
        <CloseButton
          ctaKey=".closeCta"
          section={sections.prioritisationEndedSuccessfully}
          testID="prioritisation-ended-close"
        />
      </Pod>
    </CmsModal>
  );
}

const createStyles = themed(({ spacing }) => ({
  column: { flexGrow: 1, gap: spacing.l, padding: spacing.l },
  message: { flexGrow: 1, justifyContent: 'center', gap: spacing.sm },
}));
