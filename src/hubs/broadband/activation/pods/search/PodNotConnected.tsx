import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod, PodSection, SectionText } from 'content/pod';
import { themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { useConfirmBeforeClosing, useCorvNavigation } from '../../../network/opening';
import { ModalForm } from '../../../network/views';
import { Figure } from '../../views/Figure';
import { Warning } from '../../views/Warning';
import { usePodSerialNumbers } from '../serial/usePodSerialNumbers';

const entry = ScreenRegistry.CORV_POD_NOT_CONNECTED_MODAL;

/** Offers to search again, or to register the Wi-Fi pod by its serial number. */
export function PodNotConnected() {
  const styles = useThemedStyles(createStyles);
  const { navigate } = useCorvNavigation();
  const { registrationScreen } = usePodSerialNumbers();
  const exit = useConfirmBeforeClosing();

  const advice = (section: string, testID: string) => (
    <PodSection sectionKey={`${entry.name}.${section}`} style={styles.advice}>
      <SectionText component="body" type="body2" center testID={testID} />
    </PodSection>
  );

  return (
    <CmsModal cmsKey={entry} {...exit}>
      <Pod podKey=".pod" analyticsName={sections.podNotConnected}>
        <ModalForm
          buttons={
            <>
              {advice('retrySection', 'retry-btn')}
              <PodButton ctaKey="retry" analyticsElement={elements.retry} testID="retry-cta" />
              {advice('manualEntrySection', 'ConnectManuallyBtn')}
              <PodButton
                ctaKey="connectManually"
                type="secondary"
                analyticsElement={elements.connectManually}
                onPress={() => navigate(registrationScreen)}
              />
            </>
          }
        >
          <Warning textType="heading2" iconSize={36} />
          <Figure />
        </ModalForm>
      </Pod>
    </CmsModal>
  );
}

const createStyles = themed(({ spacing }) => ({
  advice: { margin: spacing.s, marginTop: spacing.l },
}));
