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

const podKey = 'zuviz3.corv.HubActivated';

type Props = {
  tick: IconDrawing;
  buttons: ReactNode;
  /** The key of the button that leaves the screen, if editors write it. */
  leaveKey?: string;
  isLoading?: boolean;
  testID: string;
};

/** Tells the customer that the hub is ready. Closes only with a press on one of its buttons. */
export function ActivatedFrame(props: PropsWithChildren<Props>) {
  const { tick, buttons, leaveKey, isLoading, testID, children } = props;
  useOfferInsuranceLater();

  return (
    <CmsModal
      cmsKey="zuviz3.corvHubActivated"
      trackedScreen={screens.hubOnboardingActivated}
      isLoading={isLoading}
      isFirstScreen
      closeButton={leaveKey ? [podKey, leaveKey] : [podKey]}
    >
      <Pod podKey={podKey} style={{ flexGrow: 1 }} testID={testID}>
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

/**
 * Lets the Broadband tab offer insurance later. Does not wait for the customer's policy to load,
 * because the tab checks the policy again before it shows the offer.
 */
function useOfferInsuranceLater() {
  const dispatch = useAppDispatch();
  const hasPolicy = useHasPolicy();

  useEffect(() => {
    if (hasPolicy) return;
    dispatch(actions.setUserInteraction({ key: CorvaneUserInteractionKey.UPSELL_ORVO_PROTECT }));
  }, [hasPolicy, dispatch]);
}
