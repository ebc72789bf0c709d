import { focusManager, type QueryClient } from '@tanstack/react-query';
import { expireCustomerData } from 'core/loading/expireCustomerData';
import { getSignInSignal } from 'core/session/currentSignIn';
import { getUrlOrUndefinedFromString } from 'helpers/getUrlOrUndefinedFromString';

/**
 * An order or a payment is booked seconds or minutes after the customer has left its page. The app
 * looks for it four times, after these delays in milliseconds.
 */
const bookingDelays = [10_000, 20_000, 60_000, 180_000];
/** The app stops looking after this time, also if it has been hidden since. In milliseconds. */
const LONGEST_BOOKING = 10 * 60_000;
let bookingCheck: ReturnType<typeof setTimeout> | undefined;

const cancelBookingChecks = () => clearTimeout(bookingCheck);

/**
 * Plans one check at a time, because after a phone's sleep, all overdue timers run at once. A check that
 * was due while the app was hidden, or while the phone slept, is repeated. Otherwise, the customer could
 * return right before the payment is booked, and wait for the next check, which is much later.
 */
function planBookingChecks(queryClient: QueryClient, delays = bookingDelays, leftAt = Date.now()) {
  const [delay, ...laterDelays] = delays;
  const plannedAt = Date.now();
  if (!delay || plannedAt - leftAt > LONGEST_BOOKING) return;
  bookingCheck = setTimeout(() => {
    const duration = Date.now() - plannedAt;
    const isVisible = focusManager.isFocused();
    expireCustomerData(queryClient, {
      // Queries are refetched when the customer returns to the app.
      refetchType: isVisible ? 'active' : 'none',
      // The first check does not restart requests in flight, because slow responses would arrive
      // even later. After 15 seconds, or after a phone's sleep, a response may have been lost.
      cancelRefetch: duration > 15_000,
    });
    const isOnTime = duration < delay + 2000;
    planBookingChecks(queryClient, isVisible && isOnTime ? laterDelays : delays, leftAt);
  }, delay);
}

/** The pages on which customers may do something that the operator books later. */
const bookedLater = [
  // The sections that sell products. In Ireland, the path has "/ie" in front.
  /^(\/ie)?\/(shop|lumira|tv|myorvo\/tv|broadband|protect)(\/|$)/,
  /\b(pay|payment|direct-debit|debt|reinstate|renew|recontracting|agreement)\b/,
  /\b(swap|activate-sim|replace-sim|replacement-sim|moving-home|home-move)\b/,
];

export const isIn = (section: RegExp, address = '') =>
  section.test(getUrlOrUndefinedFromString(address)?.pathname ?? '');

export const isBookedLater = (address?: string) =>
  bookedLater.some((pages) => isIn(pages, address));

/** Looks for an order or a payment until it is certainly booked, or until the customer signs out. */
export function followBooking(queryClient: QueryClient) {
  cancelBookingChecks();
  getSignInSignal().addEventListener('abort', cancelBookingChecks);
  planBookingChecks(queryClient);
}
