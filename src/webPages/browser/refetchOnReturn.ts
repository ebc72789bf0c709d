import { focusManager, type QueryClient } from '@tanstack/react-query';
import { expireCustomerData } from 'core/loading/expireCustomerData';
import { getSignInSignal } from 'core/session/currentSignIn';
import { isTrustedPage } from '../webView/policy/isTrustedPage';
import { followBooking } from '../webView/purchases/followBooking';

/**
 * Call this when an address opens outside the app. Refetches everything about the customer when they
 * return, because they may have paid, bought or changed anything there.
 */
export function refetchOnReturn(queryClient: QueryClient, address: string) {
  expireCustomerData(queryClient, { refetchType: 'none' });
  // From any page of the operator's site, the customer can go on to the shop or to their bills.
  if (!isTrustedPage(address)) return;
  // The browser can open beside the app. The app is never hidden then.
  followBooking(queryClient);
  const stop = focusManager.subscribe((isFocused) => {
    if (!isFocused) return;
    stop();
    followBooking(queryClient);
  });
  getSignInSignal().addEventListener('abort', stop);
}
