import { CmsModal, type CmsModalProps } from 'content/frames';
import { useConfirmBeforeClosing } from '../../network/opening';

/** `isResumingSetup` is true for a step that the checklist opened and that returns to it. */
export type StepProps = { route: { params?: { isResumingSetup?: boolean } } };

type Props = CmsModalProps & { confirmsClosing?: boolean };

/** A step of the set-up. Unless opened on its own, it asks for confirmation before it closes. */
export function StepModal({ confirmsClosing = true, ...modal }: Props) {
  const asking = useConfirmBeforeClosing();
  return <CmsModal {...modal} {...(confirmsClosing && asking)} />;
}
