import { CmsModal, type CmsModalProps } from 'content/frames';
import { Pod } from 'content/pod';
import { sections } from 'helpers/analyticsKeys';
import type { ComponentProps } from 'react';
import { ModalForm } from '../../network/views/ModalForm';

type Props = Pick<CmsModalProps, 'cmsKey' | 'isLoading'> & ComponentProps<typeof ModalForm>;

/** The shared layout of the three screens about connecting the phone to the Wi-Fi. */
export const JoiningFrame = ({ cmsKey, isLoading, ...form }: Props) => (
  <CmsModal cmsKey={cmsKey} isLoading={isLoading}>
    <Pod podKey=".pod" analyticsName={sections.connectionInstructions}>
      <ModalForm {...form} />
    </Pod>
  </CmsModal>
);
