import { PodButton } from 'content/buttons';
import { elements } from 'helpers/analyticsKeys';

type Props = { canRegister: boolean; isRegistering: boolean };

/** A press on "register" calls `register` from the `wiring` of the surrounding content pod. */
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
