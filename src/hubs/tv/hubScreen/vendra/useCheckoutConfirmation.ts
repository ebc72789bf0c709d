import {
  type NavigationProp,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { tv } from 'config/copy/tv';
import { showToast } from 'design/toast';
import { isTrue } from 'helpers/values';
import { useEffect } from 'react';

type Params = { hub: { sendSuccessNotification?: boolean | string } | undefined };

/** The web shop sends the customer back with word of their order, which is confirmed once. */
export function useCheckoutConfirmation() {
  const { setParams } = useNavigation<NavigationProp<Params, 'hub'>>();
  const hasOrdered = isTrue(useRoute<RouteProp<Params>>().params?.sendSuccessNotification);

  useEffect(() => {
    if (!hasOrdered) return;
    showToast(tv.vendra.checkout.success, { type: 'success' });
    setParams({ sendSuccessNotification: false });
  }, [hasOrdered, setParams]);
}
