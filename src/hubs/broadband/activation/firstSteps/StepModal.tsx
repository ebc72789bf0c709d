import { CmsModal, type CmsModalProps } from 'content/frames';
import { useConfirmBeforeClosing } from '../../network/opening';

/** `isResumingSetup` is true for a step that the checklist opened and that returns to it. */
export type StepProps = { route: { params?: { isResumingSetup?: boolean } } };

type Props = CmsModalProps & { confirmsClosing?: boolean };

/**
 * Renders a step of the set-up. Set `confirmsClosing` to false for a step that was opened on its
 * own, so that it closes without asking for confirmation.
 */
export function StepModal({ confirmsClosing = true, ...modal }: Props) {
  const asking = useConfirmBeforeClosing();
  return <CmsModal {...modal} {...(confirmsClosing && asking)} />;
}
