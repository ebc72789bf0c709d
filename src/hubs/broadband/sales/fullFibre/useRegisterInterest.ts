import { useAppSelector } from 'core/store';
import { selectUserConsents } from 'core/store/userSlice';
import { mutationErrorAlertDialog } from 'design/status/mutationErrorAlertDialog';
import { ScreenNames } from 'helpers/screens';
import { useState } from 'react';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import { useTarget } from 'telemetry/personalisation/useTarget';
import { useCorvNavigation } from '../../network/opening';

const location = adobeTargetLocations.broadbandScreenHero;

/** The personalisation response for customers who may register their interest. */
const INVITED = 'register_interest_fttp_hero';
const REGISTERED = 'registered';

export type Interest = ReturnType<typeof useRegisterInterest>;

export function useRegisterInterest() {
  const { modalNav, isFocused } = useCorvNavigation();
  const { adobeTargetConsent } = useAppSelector(selectUserConsents);
  const { getIndividualTargetContent, updateTargetData } = useTarget();
  const [isPending, setIsPending] = useState(false);

  async function register() {
    if (isPending) return;
    setIsPending(true);
    const isTaken = await updateTargetData(location, { fttp_interest: REGISTERED }, [location]);
    setIsPending(false);
    if (!isTaken) mutationErrorAlertDialog();
    else if (isFocused()) modalNav({ screen: ScreenNames.FULL_FIBRE_REGISTERED_MODAL });
  }

  return {
    // Also checks the consent. Without consent the customer's interest cannot be sent, but the
    // response stays cached after consent is withdrawn.
    isInvited: adobeTargetConsent && getIndividualTargetContent(location) === INVITED,
    isPending,
    register,
  };
}
