import {
  type NavigationProp,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { tv } from 'config/copy/tv';
import { ACCESSIBILITY_FOCUS_DELAY_TIME, setAccessibilityFocus } from 'design/focus';
import { showToast } from 'design/toast';
import { isTrue } from 'helpers/values';
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

type Params = { hub: { sendSuccessNotification?: boolean | string } | undefined };

/**
 * Shows a confirmation once, when the customer returns from the web shop after an order. Returns a
 * ref for the section with the customer's products. The focus then moves to that section, because
 * the offer that had the focus is no longer on the hub.
 */
export function useCheckoutConfirmation() {
  const { setParams } = useNavigation<NavigationProp<Params, 'hub'>>();
  const hasOrdered = isTrue(useRoute<RouteProp<Params>>().params?.sendSuccessNotification);
  const products = useRef<View>(null);

  useEffect(() => {
    if (!hasOrdered) return;
    showToast(tv.vendra.checkout.success, { type: 'success' });
    setParams({ sendSuccessNotification: false });
    setTimeout(() => setAccessibilityFocus(products), ACCESSIBILITY_FOCUS_DELAY_TIME);
  }, [hasOrdered, setParams]);

  return products;
}
