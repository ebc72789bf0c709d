import { CmsModal } from 'content/frames';
import { Pod } from 'content/pod';
import { useHasPolicy } from 'core/protection/useHasPolicy';
import { useAppDispatch } from 'core/store';
import { actions, CorvaneUserInteractionKey } from 'core/store/corvaneSlice';
import type { IconDrawing } from 'design/icons';
import { Section } from 'design/press';
import { screens, sections } from 'helpers/analyticsKeys';
import { type PropsWithChildren, type ReactNode, useEffect } from 'react';
import { ModalForm } from '../../network/views/ModalForm';
import { Figure } from '../views/Figure';
import { HeaderIcon } from '../views/HeaderIcon';
import { Headline } from '../views/Headline';

type Props = { tick: IconDrawing; buttons: ReactNode; isLoading?: boolean; testID: string };

/** The good news. It is left by its buttons alone. */
export function ActivatedFrame(props: PropsWithChildren<Props>) {
  const { tick, buttons, isLoading, testID, children } = props;
  useOfferInsuranceLater();

  return (
    <CmsModal
      cmsKey="zuviz3.corvHubActivated"
      trackedScreen={screens.hubOnboardingActivated}
      isLoading={isLoading}
      isFirstScreen
      hideClose
    >
      <Pod podKey="zuviz3.corv.HubActivated" style={{ flexGrow: 1 }} testID={testID}>
        <ModalForm buttons={<Section name={sections.hubOnboardingActivated}>{buttons}</Section>}>
          <HeaderIcon Icon={tick} size={36} state="positive" testID="tick-icon" />
          <Headline testID="hub-setup-complete" />
          {children}
          <Figure mediaKey="activated.main" height={300} />
        </ModalForm>
      </Pod>
    </CmsModal>
  );
}

/** Waits for no answer: the Broadband tab looks at the policy again before it makes the offer. */
function useOfferInsuranceLater() {
  const dispatch = useAppDispatch();
  const hasPolicy = useHasPolicy();

  useEffect(() => {
    if (hasPolicy) return;
    dispatch(actions.setUserInteraction({ key: CorvaneUserInteractionKey.UPSELL_ORVO_PROTECT }));
  }, [hasPolicy, dispatch]);
}
