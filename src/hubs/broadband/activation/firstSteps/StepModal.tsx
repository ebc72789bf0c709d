import { CmsModal, type CmsModalProps } from 'content/frames';
import { useCorvNavigation } from '../../network/opening';

/** The checklist opens single steps, which lead back to it. */
export type StepProps = { route: { params?: { isResumingSetup?: boolean } } };

/** A step of the set-up. The arrow goes back at once; the cross asks, as it would end the set-up. */
export function StepModal({
  asksToClose = true,
  ...modal
}: CmsModalProps & { asksToClose?: boolean }) {
  const { goBack } = useCorvNavigation();
  return (
    <CmsModal
      {...modal}
      alertPod={asksToClose ? { podKey: '.alert' } : undefined}
      onGoBackHandle={() => goBack()}
    />
  );
}
