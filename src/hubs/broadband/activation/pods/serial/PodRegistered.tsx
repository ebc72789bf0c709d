import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod, PodText } from 'content/pod';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { ModalForm } from '../../../network/views';
import { Figure } from '../../views/Figure';
import { Headline } from '../../views/Headline';

export const PodRegistered = () => (
  <CmsModal cmsKey={ScreenRegistry.CORV_POD_REGISTERED} isFirstScreen>
    <Pod podKey=".pod" analyticsName={sections.podRegistered}>
      <ModalForm buttons={<PodButton ctaKey="complete" analyticsElement={elements.next} />}>
        <Headline textType="heading2" testID="pod-register-serial-heading" />
        <PodText component="body" type="body2" center />
        <Figure />
      </ModalForm>
    </Pod>
  </CmsModal>
);
