import { useNavigation } from '@react-navigation/native';
import { customerActions } from 'config/copy/customerActions';
import { toESimInstallation } from 'core/mobile/toESimInstallation';
import type { URLAction } from 'web/actions/urlAction';
import { useKOVAURLHandler } from 'web/actions/useKOVAURLHandler';

export type ActionTarget = {
  /** What a press does. */
  ctaContent?: URLAction & { title?: string };
  /** Also the title above a page that the card opens. */
  heading?: string;
  /** The thing to act on: for an eSIM, its id. */
  actionableId?: string;
  /** The card's place in its list, from 0. */
  position?: number;
};

const INSTALL_ESIM = 'install-esim';

/** An eSIM is installed in the app. Every other card follows its link. */
export function useActionPress({ ctaContent, heading = '', actionableId, position }: ActionTarget) {
  const { navigate } = useNavigation();
  const handleURL = useKOVAURLHandler();

  function installESim() {
    if (!actionableId) return;
    navigate(...toESimInstallation({ sid: actionableId, simPosition: position }));
  }

  function follow() {
    if (!ctaContent) return;
    // Only that modal hears the signature and takes the customer home.
    const isCustomerActionWebView = ctaContent.id === customerActions.ids.CREDIT_AGREEMENT;
    handleURL({ ...ctaContent, testID: 'action-tile', heading, isCustomerActionWebView });
  }

  return ctaContent?.id === INSTALL_ESIM ? installESim : follow;
}
