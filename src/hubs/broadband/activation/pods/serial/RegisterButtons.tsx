import { PodButton } from 'content/buttons';
import { elements } from 'helpers/analyticsKeys';

type Props = { canRegister: boolean; isRegistering: boolean };

/** The "register" button calls the function of that name in the `wiring` of the content pod. */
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
