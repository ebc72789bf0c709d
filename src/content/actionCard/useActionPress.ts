import { useNavigation } from '@react-navigation/native';
import { customerActions } from 'config/copy/customerActions';
import { toESimInstallation } from 'core/mobile/toESimInstallation';
import type { URLAction } from 'webPages/actions/urlAction';
import { useKOVAURLHandler } from 'webPages/actions/useKOVAURLHandler';

export type ActionTarget = {
  /** The link to follow when the card is pressed. */
  ctaContent?: URLAction & { title?: string };
  /** Also used as the title of a web page that the card opens. */
  heading?: string;
  /** The id of the object that the action is for, such as an eSIM. */
  actionableId?: string;
  /** The card's position in its list, starting at 0. */
  position?: number;
};

const INSTALL_ESIM = 'install-esim';

/**
 * Returns the press handler of an action card. A card for an eSIM opens the installation in the
 * app. All other cards follow their link.
 */
export function useActionPress({ ctaContent, heading = '', actionableId, position }: ActionTarget) {
  const { navigate } = useNavigation();
  const handleURL = useKOVAURLHandler();

  function installESim() {
    if (!actionableId) return;
    navigate(...toESimInstallation({ sid: actionableId, simPosition: position }));
  }

  function follow() {
    if (!ctaContent) return;
    // Credit agreements open in the modal for customer actions, which detects the customer's
    // signature and then returns to the home screen.
    const isCustomerActionWebView = ctaContent.id === customerActions.ids.CREDIT_AGREEMENT;
    handleURL({ ...ctaContent, testID: 'action-tile', heading, isCustomerActionWebView });
  }

  return ctaContent?.id === INSTALL_ESIM ? installESim : follow;
}
