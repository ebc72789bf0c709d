import { CmsModal, type CmsModalProps } from 'content/frames';
import { useConfirmBeforeClosing } from '../../network/opening';

/** The checklist opens single steps, which lead back to it. */
export type StepProps = { route: { params?: { isResumingSetup?: boolean } } };

type Props = CmsModalProps & { confirmsClosing?: boolean };

/** A step of the set-up. Its cross asks, unless the step stands alone. */
export function StepModal({ confirmsClosing = true, ...modal }: Props) {
  const asking = useConfirmBeforeClosing();
  return <CmsModal {...modal} {...(confirmsClosing && asking)} />;
}
