import { type Destination, opensElsewhere } from './policy/decideLoad';

type Facts = {
  cookiesReady: boolean;
  isConnected: boolean;
  firstDestination?: Destination;
  uri: string;
  /** True if the page at `uri` is already open. */
  isOpen: boolean;
};

/** Decides what a web view shows. The first rule that holds wins. */
export function decideView({ cookiesReady, isConnected, firstDestination, uri, isOpen }: Facts) {
  if (!cookiesReady || !firstDestination) return 'preparing';
  // An open page stays open while offline, because the customer may have typed something into it.
  if (isOpen) return 'page';
  if (!isConnected) return 'offline';
  if (firstDestination === 'browser') return 'blocked';
  if (opensElsewhere(firstDestination)) return 'openedElsewhere';
  return uri ? 'page' : 'preparing';
}
