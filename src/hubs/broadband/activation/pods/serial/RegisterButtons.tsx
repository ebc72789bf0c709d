import { PodButton } from 'content/buttons';
import { elements } from 'helpers/analyticsKeys';

type Props = { canRegister: boolean; isRegistering: boolean };

/** The press of "register" goes through the pod's wiring. */
export const RegisterButtons = ({ canRegister, isRegistering }: Props) => (
  <>
    <PodButton
      ctaKey="register"
      component="spinner"
      isActive={isRegistering}
      disabled={!canRegister}
      analyticsElement={elements.registerPod}
    />
    <PodButton ctaKey="cancelRegister" type="secondary" analyticsElement={elements.cancel} />
  </>
);
