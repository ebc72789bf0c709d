import { CmsModal, type CmsModalProps } from 'content/frames';
import { useAskBeforeClosing } from '../../network/opening';

/** The checklist opens single steps, which lead back to it. */
export type StepProps = { route: { params?: { isResumingSetup?: boolean } } };

type Props = CmsModalProps & { asksToClose?: boolean };

/** A step of the set-up. Its cross asks, unless the step stands alone. */
export function StepModal({ asksToClose = true, ...modal }: Props) {
  const asking = useAskBeforeClosing();
  return <CmsModal {...modal} {...(asksToClose && asking)} />;
}
