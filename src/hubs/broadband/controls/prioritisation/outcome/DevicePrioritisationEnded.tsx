import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod } from 'content/pod';
import { Section } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { View } from 'react-native';
import { useCorvNavigation } from '../../../network/navigation';
import type { WithParams } from '../params';
import { OutcomeMessage } from './OutcomeMessage';

export function DevicePrioritisationEnded({ route }: WithParams<{ deviceName?: string }>) {
  const styles = useThemedStyles(createStyles);
  const { close } = useCorvNavigation();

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
        <Section name={sections.prioritisationEndedSuccessfully}>
          <PodButton
            ctaKey=".closeCta"
            analyticsElement={elements.close}
            containerStyle={styles.button}
            onPress={close}
            testID="prioritisation-ended-close"
          />
        </Section>
      </Pod>
    </CmsModal>
  );
}

const createStyles = themed(({ spacing }) => ({
  column: { flexGrow: 1, gap: spacing.l, padding: spacing.l },
  message: { flexGrow: 1, justifyContent: 'center', gap: spacing.sm },
  button: { marginHorizontal: spacing.none },
}));
